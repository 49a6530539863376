import { createHash } from 'node:crypto'
import { hosts } from '../stations/hosts'

export type Account = {
  user_id: string
  email: string
  email_verified: boolean
  picture?: string
  created_at: string
  last_password_reset?: string
  logins_count: number
  identities: { connection: string; user_id: string; isSocial: boolean }[]
  app_metadata: Record<string, unknown>
  user_metadata: Record<string, unknown>
  /** Whether the profile service requires the reader to merge this account with an older one. */
  mergeRequired?: boolean
}

/** Companies through which readers sign in, by the host of their email address. All other readers use a password. */
const companies = [
  { host: '@google.example', id: 'google-oauth2', registration_method: 'GOOGLE' },
  { host: '@apple.example', id: 'apple', registration_method: 'APPLE' },
]

export function newAccount(email: string): Account {
  const company = companies.find(({ host }) => email.endsWith(host))
  const user_id = `${company?.id ?? 'auth0'}|${createHash('sha1').update(email).digest('hex').slice(0, 24)}`
  return {
    user_id,
    email,
    email_verified: true,
    created_at: new Date().toISOString(),
    logins_count: 0,
    identities: [{ connection: company?.id ?? 'example', user_id, isSocial: company !== undefined }],
    app_metadata: company ? { registration_method: company.registration_method } : {},
    user_metadata: {
      first: '',
      last: '',
      nickname: '',
      user_newsletter: 'off',
      user_weathernewsletter: 'off',
      termsAndCondition: {},
    },
  }
}

const knownReader = (email: string, created_at: string, user_metadata: object): Account => ({
  ...newAccount(email),
  picture: `${hosts.assets}/readers/${email.split('@')[0]}.jpg`,
  created_at,
  logins_count: 12,
  user_metadata: { user_newsletter: 'off', user_weathernewsletter: 'off', ...user_metadata },
})

/** Readers with existing accounts. The demo's sign-in page suggests the email address of the first one. */
export const knownReaders = (): Account[] => [
  knownReader('robin.hale@reader.example', '2023-04-18T16:20:00.000Z', {
    first: 'Robin',
    last: 'Hale',
    nickname: 'TidepoolRobin',
    updated_nickname: 'true',
    user_newsletter: 'on',
    termsAndCondition: { openweb: '2024-02-03T09:15:00.000Z' },
  }),
  // This reader commented before the comment service had its own terms, and has not accepted the terms.
  knownReader('arlo.finch@reader.example', '2021-10-02T19:05:00.000Z', {
    first: 'Arlo',
    last: 'Finch',
    nickname: 'FerryArlo',
  }),
  knownReader('mina.okoye@google.example', '2024-08-30T12:44:00.000Z', {
    first: 'Mina',
    last: 'Okoye',
    termsAndCondition: {},
  }),
  knownReader('sol.reyes@apple.example', '2025-01-11T06:31:00.000Z', {
    first: 'Sol',
    last: 'Reyes',
    nickname: 'HarborSol',
    termsAndCondition: {},
  }),
]
