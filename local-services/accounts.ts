import { createHash } from 'node:crypto'
import { json, jsonBody, text, type Answer, type Service, type ServiceRequest } from './http'

type Account = {
  user_id: string
  email: string
  email_verified: boolean
  created_at: string
  logins_count: number
  identities: { connection: string; user_id: string; isSocial: boolean }[]
  app_metadata: Record<string, unknown>
  user_metadata: Record<string, unknown>
}

const PASSWORD = 'demo'
const TOKEN_LIFE_SECONDS = 24 * 60 * 60

const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url')
const readerOf = (email: string) => `auth0|${createHash('sha1').update(email).digest('hex').slice(0, 24)}`

/** The tokens hold the reader's address, so that a page stays signed in when the server starts anew. */
const tokenFor = (email: string) => `demo.${encode(email)}`
const emailOf = (token = ''): string | undefined => {
  const [, payload] = /^(?:Bearer )?demo\.(.+)$/.exec(token) ?? []
  return payload && JSON.parse(Buffer.from(payload, 'base64url').toString())
}

const newAccount = (email: string): Account => ({
  user_id: readerOf(email),
  email,
  email_verified: true,
  created_at: new Date().toISOString(),
  logins_count: 0,
  identities: [{ connection: 'example', user_id: readerOf(email), isSocial: false }],
  app_metadata: {},
  user_metadata: { first: '', last: '', nickname: '', user_newsletter: 'off', user_weathernewsletter: 'off' },
})

/** The reader whose address the sign-in page of the demo suggests. */
const robin: Account = {
  ...newAccount('robin.hale@reader.example'),
  created_at: '2023-04-18T16:20:00.000Z',
  logins_count: 12,
  user_metadata: {
    first: 'Robin',
    last: 'Hale',
    nickname: 'TidepoolRobin',
    updated_nickname: 'true',
    user_newsletter: 'on',
    user_weathernewsletter: 'off',
    termsAndCondition: { openweb: '2024-02-03T09:15:00.000Z' },
  },
}

const refusal = (error: string, status: number, error_description?: string) =>
  json({ error, error_description }, status)

/** The identity provider and the profile service, over the same readers. */
export function createAccountServices() {
  const accounts = new Map([[robin.email, robin]])

  function accountOf(email: string): Account {
    const account = accounts.get(email) ?? newAccount(email)
    accounts.set(email, account)
    return account
  }

  function signIn(email: string): Answer {
    const account = accountOf(email)
    accounts.set(email, { ...account, logins_count: account.logins_count + 1 })
    return tokens(email)
  }

  const tokens = (email: string) =>
    json({
      access_token: tokenFor(email),
      refresh_token: tokenFor(email),
      id_token: `${encode({ alg: 'none' })}.${encode({ sub: readerOf(email), email })}.demo`,
      token_type: 'Bearer',
      expires_in: TOKEN_LIFE_SECONDS,
    })

  function grantTokens(request: ServiceRequest): Answer {
    const { grant_type, username, password, refresh_token, subject_token } = jsonBody(request)
    switch (grant_type) {
      case 'http://auth0.com/oauth/grant-type/password-realm':
        if (password !== PASSWORD) return refusal('invalid_grant', 403, 'Wrong email or password.')
        return signIn(String(username).trim().toLowerCase())
      case 'urn:ietf:params:oauth:grant-type:token-exchange':
        return signIn(
          `${createHash('sha1').update(String(subject_token)).digest('hex').slice(0, 8)}@apple.example`,
        )
      case 'refresh_token': {
        const email = emailOf(String(refresh_token))
        return email ? tokens(email) : refusal('invalid_grant', 403, 'Unknown or invalid refresh token.')
      }
      default:
        return refusal('unsupported_grant_type', 400)
    }
  }

  const identity: Service = (request) => {
    switch (request.path) {
      case '/oauth/token':
        return grantTokens(request)
      case '/v2/logout':
        return text('OK')
      case '/dbconnections/change_password':
        return text("We've just sent you an email to reset your password.")
    }
    return undefined
  }

  function changeMetadata(account: Account, user_metadata: Record<string, unknown>): Answer {
    const { nickname } = user_metadata
    const isTaken = [...accounts.values()].some(
      (other) => other.email !== account.email && nickname && other.user_metadata.nickname === nickname,
    )
    if (isTaken) return refusal('Screen name already exists', 409)
    const changed = { ...account, user_metadata }
    accounts.set(account.email, changed)
    return json(changed)
  }

  const profile: Service = (request) => {
    if (!request.path.startsWith('/api/auth0/')) return undefined
    const email = emailOf(request.headers.authorization)
    if (!email) return refusal('Unauthorized', 401)

    const [action, reader] = request.path.replace('/api/auth0/', '').split('/')
    const body = jsonBody(request)
    if (action === 'checkMergeStatus') return json({ mergeRequired: false, mergePageUrl: '' })
    if ((reader ? decodeURIComponent(reader) : body.id) !== readerOf(email)) return refusal('Forbidden', 403)

    switch (action) {
      case 'findAccountById':
        return json(accountOf(email))
      case 'updateUserMetaData':
        return changeMetadata(accountOf(email), body.metadata as Account['user_metadata'])
      case 'delete':
        accounts.delete(email)
        return json({ deleted: true })
    }
    return undefined
  }

  return { identity, profile }
}
