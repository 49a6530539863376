import type { UserAccount } from '../profile/types'

const PREFIX = 'apple|'

/** The reader's user id at Apple. Undefined for an account without an Apple sign-in. */
export function getAppleUserIdentifierForCredentialStateCheck(
  identities: UserAccount['identities'],
): string | undefined {
  const apple = identities?.find(({ connection }) => connection?.toLowerCase().includes('apple'))
  if (!apple?.user_id) return undefined
  return apple.user_id.startsWith(PREFIX) ? apple.user_id.slice(PREFIX.length) : apple.user_id
}
