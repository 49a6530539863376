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

/** What the SDK tells when only a new sign-in helps. */
const ENDED = [
  'NO_CREDENTIALS',
  'INVALID_CREDENTIALS',
  'NO_REFRESH_TOKEN',
  'RENEW_FAILED',
  'SESSION_EXPIRED',
  // The phone's keys have changed: what they locked cannot be read any more.
  'CRYPTO_EXCEPTION',
  'DPOP_KEY_MISSING',
  'DPOP_KEY_MISMATCH',
  'DPOP_NOT_CONFIGURED',
]

const isEnd = (error: unknown) => error instanceof CredentialsManagerError && ENDED.includes(error.type)

/** The services take plain bearer tokens; unless told, the SDK asks for tokens that are bound to a key. */
const clientOf = (tenant: IdentityTenant) => new Auth0({ ...tenant, useDPoP: false })

/** What the latest sign-in or sign-out has done to the SDK's store. */
let latestChange = async () => {}

function change(store: () => Promise<void>) {
  latestChange = store
  return store()
}

const inTurn = createQueue()

/**
 * Credentials that stay valid for at least `minSeconds`, renewed when needed, or when a service has refused the stored
 * token. Fails while signed out.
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
    // The SDK stores what a renewal brings, be the reader signed out meanwhile, or another one signed in.
    await latestChange()
    throw new Error('These are the credentials of an earlier reader')
  }).catch((error) => {
    if (isEnd(error)) sessionEnd.announce()
    throw error
  })
}

/** Android may close the app's window while the reader signs in, in the browser: the next window hears of it. */
const readerChanged = createEvent<Identity['user']>()

/** As `minSeconds`: credentials will do that have ended long ago. The SDK gives those without a network. */
const OF_ANY_AGE = -1e9

/** The SDK's own provider knows no reader before the credentials are renewed, nor without a network. */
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
      readerChanged.tell(readIdToken(credentials.idToken) ?? null)
      return credentials
    }

    return {
      /** Android may end the app while the reader signs in, in the browser: the SDK then keeps the result. */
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
        readerChanged.tell(null)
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
