import { secureStore } from '../secureStore'
import type { Credentials, IdentityTenant } from './types'

/** The credentials that this browser holds, as the tenant gave them. */
export type Session = Credentials & { refreshToken?: string; expiresAt: number }

type TokenAnswer = { id_token: string; access_token: string; refresh_token?: string; expires_in: number }

const ENTRY = 'identity'

export async function readSession(): Promise<Session | null> {
  const text = await secureStore.get(ENTRY)
  return text ? JSON.parse(text) : null
}

export const dropSession = () => secureStore.remove(ENTRY)

/** Asks the tenant for credentials and keeps them. */
export async function requestSession(
  { domain, clientId }: IdentityTenant,
  grant: Record<string, string | undefined>,
): Promise<Session> {
  const response = await fetch(`https://${domain}/oauth/token`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ client_id: clientId, ...grant }),
  })
  const answer = await response.json()
  if (!response.ok) {
    const failure = new Error(answer.error_description ?? `The sign-in page answered ${response.status}`)
    throw Object.assign(failure, { code: answer.error })
  }
  const { id_token, access_token, refresh_token, expires_in } = answer as TokenAnswer
  const session: Session = {
    idToken: id_token,
    accessToken: access_token,
    refreshToken: refresh_token ?? grant.refresh_token,
    expiresAt: Date.now() + expires_in * 1000,
  }
  await secureStore.set(ENTRY, JSON.stringify(session))
  return session
}

/** Credentials that stay valid for at least `minSeconds`, renewed when needed. Fails while signed out. */
export async function getStoredCredentials(tenant: IdentityTenant, minSeconds: number): Promise<Credentials> {
  const session = await readSession()
  if (!session) throw new Error('No credentials are stored')
  if (session.expiresAt - Date.now() >= minSeconds * 1000) return session
  if (!session.refreshToken) throw new Error('The credentials have expired')
  return requestSession(tenant, { grant_type: 'refresh_token', refresh_token: session.refreshToken })
}
