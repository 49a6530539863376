import type { UserAccount } from '@/data/profile'

const byMethod = new Map([
  ['GOOGLE', 'Google'],
  ['APPLE', 'Apple'],
  ['FACEBOOK', 'Facebook'],
])

const linkedProviderFromConnection = (connection: string) =>
  [...byMethod.values()].find((name) => connection.toLowerCase().includes(name.toLowerCase()))

/** Name of the company whose account the reader signs in with, such as "Google". */
export const getLinkedAccountDisplayName = (account: UserAccount | undefined): string =>
  byMethod.get(account?.app_metadata?.registration_method ?? '') ??
  linkedProviderFromConnection(account?.identities?.[0]?.connection ?? '') ??
  'Linked account'
