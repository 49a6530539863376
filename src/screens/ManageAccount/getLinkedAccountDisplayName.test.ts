/*
 * Checks how the provider's name is chosen from the registration method and the connection.
 */
import type { UserAccount } from '@/data/profile'
import { getLinkedAccountDisplayName } from './getLinkedAccountDisplayName'

// The registration method wins only on an exact match. Lowercase "google" misses, so the
// connection "Sign-In-With-Apple" decides and gives "Apple".
it.each([
  ['GOOGLE', 'apple', 'Google'],
  ['google', 'Sign-In-With-Apple', 'Apple'],
  [undefined, 'GOOGLE-oauth2', 'Google'],
  [undefined, 'facebook', 'Facebook'],
  [undefined, 'example', 'Linked account'],
  [undefined, undefined, 'Linked account'],
])(
  'an account registered with %s and connected with %s has the name "%s"',
  (registration_method, connection, name) => {
    const identities = connection ? [{ connection, isSocial: true }] : []
    expect(
      getLinkedAccountDisplayName({ app_metadata: { registration_method }, identities } as UserAccount),
    ).toBe(name)
  },
)
