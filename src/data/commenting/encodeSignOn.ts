import type { UserAccount } from '../profile/types'

/** Converts a value to JSON with escaped non-ASCII characters, because `btoa` accepts only one byte per character. */
const toAsciiJson = (value: unknown) =>
  JSON.stringify(value).replace(
    /[\u0080-\uffff]/g,
    (unit) => `\\u${unit.charCodeAt(0).toString(16).padStart(4, '0')}`,
  )

/**
 * Encodes a request that is part of the sign-on to the comment service. The service's SDK starts the sign-on with code
 * A. The request exchanges code A and the reader's account for code B, with which the SDK completes the sign-on.
 */
export function encodeSignOn({ user_metadata, ...account }: UserAccount, property: string, codeA: string) {
  return btoa(
    toAsciiJson({
      code_a: codeA,
      user_id: user_metadata.screen_name_id ?? account.user_id,
      user_name: user_metadata.nickname,
      display_name: user_metadata.nickname,
      email: account.email,
      email_verified: account.email_verified,
      picture: account.picture,
      property: property.toUpperCase(),
    }),
  )
}
