import type { UserAccount } from '../profile/types'

/** Escapes what lies beyond ASCII as JSON allows, since Base64 takes one byte for each character. */
const toAsciiJson = (value: unknown) =>
  JSON.stringify(value).replace(
    /[\u0080-\uffff]/g,
    (unit) => `\\u${unit.charCodeAt(0).toString(16).padStart(4, '0')}`,
  )

/** What the comment service wants to know of a reader, with its code A, to hand out code B. */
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
