import { createQueue } from '@/lib/createQueue'
import { withTimeout } from '@/lib/withTimeout'
import { required, number, recordOf, string, nonEmptyString } from '@/lib/parsers'
import { secureStore } from '../secureStore'
import { sessionEnd } from './sessionEnd'
import type { Credentials, IdentityTenant } from './types'

/** Credentials from the identity provider, as this browser stores them. */
export type Session = Credentials & { refreshToken?: string; expiresAt: number }

const tokenResponse = recordOf({
  id_token: required(nonEmptyString),
  access_token: required(nonEmptyString),
  refresh_token: nonEmptyString,
  expires_in: required(number),
})
const errorResponse = recordOf({ error: string, error_description: nonEmptyString })

const ENTRY = 'identity'
const MAX_WAIT_MS = 15_000

/** Number of sign-outs. Credentials that were requested before a sign-out are ignored after it. */
let signOuts = 0

/** Runs reads and writes of the stored session one at a time, so that a slow write doesn't undo a later one. */
const inTurn = createQueue()

/** Fetches a complete response from the identity provider. Rejects when the response takes too long. */
export function fetchFromTenant({ domain }: IdentityTenant, path: string, init?: RequestInit) {
  const answer = fetch(`https://${domain}${path}`, init).then(async (response) => ({
    ok: response.ok,
    status: response.status,
    text: await response.text(),
  }))
  return withTimeout(answer, MAX_WAIT_MS)
}

export const readSession = (): Promise<Session | null> =>
  inTurn(async () => {
    const text = await secureStore.get(ENTRY)
    return text ? JSON.parse(text) : null
  })

export function dropSession(): Promise<void> {
  signOuts += 1
  return inTurn(() => secureStore.remove(ENTRY))
}

/** Returns undefined for invalid JSON. A proxy or a Wi-Fi login page may respond instead of the identity provider. */
function parse(answer: string): unknown {
  try {
    return JSON.parse(answer)
  } catch {
    return undefined
  }
}

/** Requests credentials from the identity provider and stores them. */
export async function requestSession(
  tenant: IdentityTenant,
  grant: Record<string, string | undefined>,
): Promise<Session> {
  const asked = signOuts
  const checkSignedIn = () => {
    if (signOuts !== asked) throw new Error('The reader has signed out meanwhile')
  }
  const response = await fetchFromTenant(tenant, '/oauth/token', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ client_id: tenant.clientId, ...grant }),
  })
  const answer = parse(response.text)
  const tokens = response.ok ? tokenResponse(answer) : undefined
  if (!tokens) {
    const { error, error_description } = errorResponse(answer) ?? {}
    const message = error_description ?? `Signing in does not work at the moment (${response.status})`
    throw Object.assign(new Error(message), { code: error })
  }
  const { id_token, access_token, refresh_token, expires_in } = tokens
  const session: Session = {
    idToken: id_token,
    accessToken: access_token,
    refreshToken: refresh_token ?? grant.refresh_token,
    expiresAt: Date.now() + expires_in * 1000,
  }
  await inTurn(async () => {
    checkSignedIn()
    await secureStore.set(ENTRY, JSON.stringify(session))
  })
  checkSignedIn()
  return session
}

/** Error code of the identity provider when it refuses to renew a session. */
const REFUSED = 'invalid_grant'
const refusal = (message: string) => Object.assign(new Error(message), { code: REFUSED })
export const isRefusal = (error: unknown) => (error as { code?: unknown }).code === REFUSED

/** The renewal in progress. Each refresh token can be used only once, so all callers share one renewal. */
let renewal: Promise<Session> | undefined

async function renew(tenant: IdentityTenant, session: Session | null) {
  if (!session) throw refusal('No credentials are stored')
  if (!session.refreshToken) throw refusal('The credentials have expired')
  renewal ??= requestSession(tenant, {
    grant_type: 'refresh_token',
    refresh_token: session.refreshToken,
  }).finally(() => {
    renewal = undefined
  })
  return renewal
}

/**
 * Returns credentials that stay valid for at least `minSeconds`, renewed if necessary. If a service has refused the
 * access token, pass the token as `refusedToken` to get a new one. Rejects while signed out.
 */
export async function getStoredCredentials(
  tenant: IdentityTenant,
  minSeconds: number,
  refusedToken?: string,
): Promise<Credentials> {
  const asked = signOuts
  const session = await readSession()
  const isValid = session && session.expiresAt - Date.now() >= minSeconds * 1000
  if (isValid && session.accessToken !== refusedToken) return session
  try {
    return await renew(tenant, session)
  } catch (error) {
    // Don't report the end of a session twice, or after the reader has signed in again.
    const isCurrent = (await readSession())?.refreshToken === session?.refreshToken && signOuts === asked
    if (isRefusal(error) && isCurrent) sessionEnd.notify()
    throw error
  }
}
