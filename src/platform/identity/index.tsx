import { useEffect, useMemo, useState, type PropsWithChildren } from 'react'
import Auth0, { CredentialsManagerError, type Credentials as SdkCredentials } from 'react-native-auth0'
import { createEvent } from '@/lib/createEvent'
import { createQueue } from '@/lib/createQueue'
import { readIdToken } from '@/lib/idToken'
import { IdentityContext } from './IdentityContext'
import { sessionEnd } from './sessionEnd'
import type { Credentials, Identity, IdentityTenant } from './types'

export { useIdentity } from './IdentityContext'
export { sessionEnd } from './sessionEnd'
export type * from './types'

/** SDK error types that require a new sign-in. */
const ENDED = [
  'NO_CREDENTIALS',
  'INVALID_CREDENTIALS',
  'NO_REFRESH_TOKEN',
  'RENEW_FAILED',
  'SESSION_EXPIRED',
  // The device's encryption keys have changed, so data encrypted with the old keys can't be read.
  'CRYPTO_EXCEPTION',
  'DPOP_KEY_MISSING',
  'DPOP_KEY_MISMATCH',
  'DPOP_NOT_CONFIGURED',
]

const isEnd = (error: unknown) => error instanceof CredentialsManagerError && ENDED.includes(error.type)

/** Creates an SDK client without DPoP, which binds tokens to a key: the services expect plain bearer tokens. */
const clientOf = (tenant: IdentityTenant) => new Auth0({ ...tenant, useDPoP: false })

/** Repeats the latest change to the SDK's stored credentials: the latest sign-in or sign-out. */
let latestChange = async () => {}

function change(store: () => Promise<void>) {
  latestChange = store
  return store()
}

const inTurn = createQueue()

/**
 * Returns credentials that stay valid for at least `minSeconds`, renewed if necessary. If a service has refused the
 * access token, pass the token as `refusedToken` to get a new one. Rejects while signed out.
 */
export function getStoredCredentials(
  tenant: IdentityTenant,
  minSeconds: number,
  refusedToken?: string,
): Promise<Credentials> {
  const known = latestChange
  return inTurn(async () => {
    const { credentialsManager } = clientOf(tenant)
    const find = (isRenewalWanted: boolean) =>
      credentialsManager.getCredentials(undefined, minSeconds, {}, isRenewalWanted)
    const answer = find(false).then((found) => (found.accessToken === refusedToken ? find(true) : found))
    await answer.catch(() => {})
    if (known === latestChange) return answer
    // During the request, the reader has signed out, or another reader has signed in. The SDK may have stored the
    // earlier reader's renewed credentials, so overwrite them by repeating the latest change.
    await latestChange()
    throw new Error('These are the credentials of an earlier reader')
  }).catch((error) => {
    if (isEnd(error)) sessionEnd.notify()
    throw error
  })
}

/**
 * Emits the new user after a sign-in or sign-out. Android may remount the app during a sign-in in the browser, so the
 * `IdentityProvider` that started the sign-in may no longer be mounted at its end.
 */
const readerChanged = createEvent<Identity['user']>()

/**
 * Minimum remaining lifetime of credentials, in seconds. This value accepts even expired credentials, so that the SDK
 * returns them without a network instead of renewing them.
 */
const OF_ANY_AGE = -1e9

/**
 * Restores the stored user immediately. The SDK's own provider is not used: it has no user until it has renewed the
 * credentials, which fails without a network.
 */
export function IdentityProvider({ domain, clientId, children }: PropsWithChildren<IdentityTenant>) {
  const [user, setUser] = useState<Identity['user']>()

  const operations = useMemo(() => {
    const tenant = { domain, clientId }
    const { auth, credentialsManager, webAuth } = clientOf(tenant)

    async function find(minSeconds: number) {
      if (!(await credentialsManager.hasValidCredentials(OF_ANY_AGE))) return null
      return getStoredCredentials(tenant, minSeconds).catch((error) => {
        if (isEnd(error)) return null
        throw error
      })
    }

    async function keep(credentials: SdkCredentials) {
      await change(() => credentialsManager.saveCredentials(credentials))
      readerChanged.emit(readIdToken(credentials.idToken) ?? null)
      return credentials
    }

    return {
      /** Restores the stored user. If Android ended the app during a sign-in in the browser, completes the sign-in. */
      async restore() {
        const stored = await find(OF_ANY_AGE).catch(() => undefined)
        if (stored !== undefined) setUser((current) => current ?? readIdToken(stored?.idToken) ?? null)
        const late = await webAuth.resumeSession()
        if (late) await keep(late)
      },
      authorize: async (parameters, options) => keep(await webAuth.authorize(parameters, options)),
      authorizeWithExchangeNativeSocial: async (parameters) =>
        keep(await auth.exchangeNativeSocial(parameters)),
      clearSession: (parameters, options) => webAuth.clearSession(parameters, options),
      clearCredentials() {
        readerChanged.emit(null)
        return change(() => credentialsManager.clearCredentials())
      },
      getCredentials: () => find(0),
    } satisfies Omit<Identity, 'user'> & { restore: unknown }
  }, [domain, clientId])

  useEffect(() => readerChanged.listen(setUser), [])
  useEffect(() => void operations.restore().catch(() => {}), [operations])

  const identity = useMemo(() => ({ ...operations, user }), [operations, user])
  return <IdentityContext value={identity}>{children}</IdentityContext>
}
