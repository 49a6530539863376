/*
 * Answers sign-in, sign-out, password-reset and profile requests from one map of accounts in
 * memory, keyed by email address. Signing in returns a token that carries the address. Profile
 * requests send it back in their `authorization` header, and the address read from it selects the
 * account. Both services come from one call and share the map, so a sign-in and a profile change
 * work on the same account. Changes put a new object into the map and are gone after a restart.
 */
import { stations } from '../stations'
import { json, jsonBody, text, type ServiceResponse, type Service, type ServiceRequest } from './http'
import { knownReaders, newAccount, type Account } from './readers'

/**
 * Opens any account, even one that doesn't exist until this sign-in.
 */
const PASSWORD = 'demo'
/**
 * 86,400 seconds, sent to the client as `expires_in`. The tokens themselves contain no time.
 */
const TOKEN_LIFE_SECONDS = 24 * 60 * 60
const MERGE_PAGE = '/merge'

/**
 * Base64url text contains no dot, so dots can separate the parts of a token.
 */
const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url')

/** Tokens contain the reader's email address, so readers stay signed in when the server restarts. */
const tokenFor = (email: string) => `demo.${encode(email)}`
/**
 * Accepts a token with or without `Bearer `, because the header has that prefix and
 * `refresh_token` doesn't. Returns undefined if the token is missing or starts differently.
 */
const emailOf = (token = ''): string | undefined => {
  const [, payload] = /^(?:Bearer )?demo\.(.+)$/.exec(token) ?? []
  return payload && JSON.parse(Buffer.from(payload, 'base64url').toString())
}

const errorResponse = (error: string, status: number, error_description?: string) =>
  json({ error, error_description }, status)

/** Web page that asks the reader whether to link two accounts. Its links return the choice to the app. */
function mergePage(callbackUri: string): ServiceResponse {
  // Replaces only `status` and keeps the callback's other parameters: `?x=1` becomes
  // `?x=1&status=linked`.
  const choice = (status: string, label: string) => {
    const callbackUrl = new URL(callbackUri)
    callbackUrl.searchParams.set('status', status)
    return `<p><a href="${encodeURI(callbackUrl.href)}">${label}</a></p>`
  }
  return text(
    `<!doctype html><html lang="en"><meta name="viewport" content="width=device-width"><title>Your accounts</title>
    <body style="font:18px/1.5 system-ui;margin:24px"><h1>You have an account already</h1>
    ${choice('linked', 'Link both accounts')}${choice('use_existing', 'Keep the old account')}`,
    'text/html',
  )
}

/** Simulates the identity provider and the profile service, which share their accounts. */
export function createAccountServices() {
  const accounts = new Map(knownReaders().map((account) => [account.email, account]))

  // Creates and stores an account for an unknown address, so later calls find the same `user_id`.
  // A token whose account was deleted therefore leads to a new account.
  function accountOf(email: string): Account {
    const account = accounts.get(email) ?? newAccount(email)
    accounts.set(email, account)
    return account
  }

  // Counts the login. The caller has to check the password first.
  function signIn(email: string, scope: unknown): ServiceResponse {
    const account = accountOf(email)
    accounts.set(email, { ...account, logins_count: account.logins_count + 1 })
    return tokens(email, scope)
  }

  // Includes a refresh token only if the scope asks for `offline_access`. A missing scope becomes
  // the text `undefined`, which doesn't match. The ID token has the three parts of a JWT, with a
  // fixed text in place of the signature.
  const tokens = (email: string, scope: unknown) =>
    json({
      access_token: tokenFor(email),
      refresh_token: String(scope).includes('offline_access') ? tokenFor(email) : undefined,
      id_token: `${encode({ alg: 'none' })}.${encode({ sub: accountOf(email).user_id, email })}.demo`,
      token_type: 'Bearer',
      expires_in: TOKEN_LIFE_SECONDS,
    })

  function grantTokens(request: ServiceRequest): ServiceResponse {
    const { grant_type, username, password, refresh_token, subject_token, scope } = jsonBody(request)
    switch (grant_type) {
      case 'http://auth0.com/oauth/grant-type/password-realm':
        // Checked before `signIn`, so a wrong password neither creates an account nor counts as a
        // login.
        if (password !== PASSWORD) return errorResponse('invalid_grant', 403, 'Wrong email or password.')
        return signIn(String(username).trim().toLowerCase(), scope)
      case 'urn:ietf:params:oauth:grant-type:token-exchange':
        // The browser build simulates the Apple sign-in, with the reader's email address as the token.
        return signIn(String(subject_token), scope)
      case 'refresh_token': {
        const email = emailOf(String(refresh_token))
        // Passes `offline_access` so that the client gets a refresh token again. Skips `signIn`,
        // because a refresh is not a login.
        return email
          ? tokens(email, 'offline_access')
          : errorResponse('invalid_grant', 403, 'Unknown or invalid refresh token.')
      }
      default:
        return errorResponse('unsupported_grant_type', 400)
    }
  }

  // Sends no email and doesn't look up the account: any address gets the same answer.
  function sendPasswordEmail(request: ServiceRequest): ServiceResponse {
    const { client_id, connection, email } = jsonBody(request)
    // Each station has its own client, and a connection named after the slug of its website.
    const isStation = Object.values(stations).some(
      ({ config }) => config.auth0Client === client_id && config.siteSlug === connection,
    )
    if (!isStation) return errorResponse('This client has no such connection', 400)
    if (!email) return errorResponse('email is required', 400)
    return text("We've just sent you an email to reset your password.")
  }

  const identity: Service = (request) => {
    switch (request.path) {
      case '/oauth/token':
        return grantTokens(request)
      case '/v2/logout':
        return text('OK')
      case '/dbconnections/change_password':
        return sendPasswordEmail(request)
    }
    return undefined
  }

  // Replaces all metadata, so the request has to contain the unchanged fields too.
  function changeMetadata(account: Account, user_metadata: Record<string, unknown>): ServiceResponse {
    const { nickname } = user_metadata
    // Skips the reader's own account, so saving an unchanged nickname works. An empty nickname
    // never counts as taken.
    const isTaken = [...accounts.values()].some(
      (other) => other.email !== account.email && nickname && other.user_metadata.nickname === nickname,
    )
    if (isTaken) return errorResponse('Screen name already exists', 409)
    const changed = { ...account, user_metadata }
    accounts.set(account.email, changed)
    return json(changed)
  }

  function checkMerge({ mergeRequired = false }: Account, { host }: ServiceRequest, callbackUri: unknown) {
    // Encodes the callback, so that its own `?` and `&` stay inside this one parameter.
    const page = `https://${host}${MERGE_PAGE}?callbackUri=${encodeURIComponent(String(callbackUri))}`
    return json({ mergeRequired, mergePageUrl: mergeRequired ? page : '' })
  }

  const profile: Service = (request) => {
    // Comes before the token check, because a browser opens this page by a plain link.
    if (request.path === MERGE_PAGE) return mergePage(request.query.get('callbackUri') ?? '')
    if (!request.path.startsWith('/api/auth0/')) return undefined
    const email = emailOf(request.headers.authorization)
    if (!email) return errorResponse('Unauthorized', 401)

    const account = accountOf(email)
    const [action, reader] = request.path.replace('/api/auth0/', '').split('/')
    const body = jsonBody(request)
    // Comes before the comparison of ids, so this action needs only a token.
    if (action === 'checkMergeStatus') return checkMerge(account, request, body.callbackUri)
    // The id comes from the path, or from the body if the path has none. It has to belong to the
    // token's account.
    if ((reader ? decodeURIComponent(reader) : body.id) !== account.user_id)
      return errorResponse('Forbidden', 403)

    switch (action) {
      case 'findAccountById':
        return json(account)
      case 'updateUserMetaData':
        return changeMetadata(account, body.metadata as Account['user_metadata'])
      case 'delete':
        accounts.delete(email)
        return json({ deleted: true })
    }
    return undefined
  }

  return {
    identity,
    profile,
    /** Changes fields of an account, as if the reader had changed them on another device. */
    change(email: string, { user_metadata, ...fields }: Partial<Account>): Account {
      // Merges the metadata field by field, whereas `changeMetadata` replaces them.
      const account = accountOf(email)
      const changed = {
        ...account,
        ...fields,
        user_metadata: { ...account.user_metadata, ...user_metadata },
      }
      accounts.set(email, changed)
      return changed
    },
  }
}
