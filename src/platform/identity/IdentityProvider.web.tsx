/*
 * Keeps the current reader in React state and gives the identity operations to the components
 * below. `authorize` only stores a request, which shows the dialog; submitting or cancelling the
 * dialog later settles the promise. Both the dialog and the token exchange end in `signIn`, which
 * requests a session and takes the user from its ID token. On mount and on each return to the
 * active state, the provider compares its user with the stored session.
 */
import { useEffect, useEffectEvent, useMemo, useState, type PropsWithChildren } from 'react'
import { readIdToken } from '@/lib/idToken'
import { appState } from '../appState'
import { simulator } from '../simulator.web'
import { IdentityContext } from './IdentityContext'
import {
  fetchFromTenant,
  dropSession,
  getStoredCredentials,
  isRefusal,
  readSession,
  requestSession,
  type Session,
} from './session.web'
import { sessionEnd } from './sessionEnd'
import { SignInDialog } from './SignInDialog.web'
import type { AuthorizeParameters, Credentials, Identity, IdentityTenant } from './types'

type SignInRequest = {
  parameters: AuthorizeParameters
  resolve(credentials: Credentials): void
  reject(reason: Error): void
}

export function IdentityProvider({ domain, clientId, children }: PropsWithChildren<IdentityTenant>) {
  // Undefined until the stored session has been read or a sign-in has finished; null means signed
  // out.
  const [user, setUser] = useState<Identity['user']>()
  const [request, setRequest] = useState<SignInRequest | null>(null)

  const operations = useMemo(() => {
    const tenant = { domain, clientId }

    async function signIn(grant: Record<string, string | undefined>): Promise<Session> {
      // If this rejects, the line below is skipped and the current user stays.
      const session = await requestSession(tenant, grant)
      setUser(readIdToken(session.idToken) ?? null)
      return session
    }

    async function clearCredentials() {
      simulator.record('identity', { call: 'clearCredentials' })
      // The user changes only after the session is dropped, so a failed removal doesn't show the
      // reader as signed out.
      await dropSession()
      setUser(null)
    }

    return {
      signIn,
      clearCredentials,
      authorize(parameters: AuthorizeParameters, options: unknown) {
        simulator.record('identity', { call: 'authorize', parameters, options })
        // Keeps the promise's own functions in state, so that the dialog's callbacks can settle it
        // in a later render.
        return new Promise<Credentials>((resolve, reject) => setRequest({ parameters, resolve, reject }))
      },
      authorizeWithExchangeNativeSocial(parameters) {
        const { subjectToken, subjectTokenType, userProfile, audience, scope } = parameters
        // The record leaves out `subjectToken`, because it is a credential.
        simulator.record('identity', { call: 'exchange', subjectTokenType, userProfile, audience, scope })
        return signIn({
          grant_type: 'urn:ietf:params:oauth:grant-type:token-exchange',
          subject_token: subjectToken,
          subject_token_type: subjectTokenType,
          user_profile: userProfile,
          audience,
          scope,
        })
      },
      // Ends the session at the tenant only. The stored session and `user` stay until
      // `clearCredentials` runs, so a caller can stop after a failure here with the reader still
      // signed in.
      async clearSession(parameters, options) {
        simulator.record('identity', { call: 'clearSession', parameters, options })
        const response = await fetchFromTenant(tenant, `/v2/logout?client_id=${encodeURIComponent(clientId)}`)
        if (!response.ok) throw new Error(`The sign-in page answered ${response.status}`)
      },
      async getCredentials() {
        // `getStoredCredentials` rejects while signed out, but this method promises null, so check
        // for a session first.
        if (!(await readSession())) return null
        // A refusal counts as being signed out and gives null. Other errors, such as a failed
        // connection, must reach the caller, or they would look like a sign-out.
        return getStoredCredentials(tenant, 0).catch((error) => {
          if (isRefusal(error)) return null
          throw error
        })
      },
    } satisfies Omit<Identity, 'user'> & { signIn: unknown }
  }, [domain, clientId])

  // An effect event reads the latest `user` without being a dependency, so the effect below
  // subscribes once. With no user yet, it adopts the stored reader, unless a sign-in has set one
  // during the read. With reader A on screen, a stored A changes nothing, a stored B reloads the
  // page, and an empty store notifies `sessionEnd`.
  const followSession = useEffectEvent(async () => {
    const session = await readSession()
    const reader = readIdToken(session?.idToken) ?? null
    if (!user) setUser((current) => current ?? reader)
    else if (!reader) sessionEnd.notify()
    // Reload to remove everything of the previous reader, such as a half-filled form or the sign-on to the comments.
    else if (user.sub !== reader.sub) location.reload()
  })
  useEffect(() => {
    // If the stored credentials can't be read, keep the current user.
    const follow = () => void followSession().catch(() => {})
    follow()
    // The reader may have signed out in another tab, or another reader may have signed in there.
    return appState.onChange((state) => {
      if (state === 'active') follow()
    })
  }, [])

  const identity = useMemo(() => ({ ...operations, user }), [operations, user])

  return (
    <IdentityContext.Provider value={identity}>
      {children}
      {request && (
        <SignInDialog
          domain={domain}
          onSubmit={async (username, password) => {
            const session = await operations.signIn({
              grant_type: 'http://auth0.com/oauth/grant-type/password-realm',
              realm: 'readers',
              username,
              password,
              scope: request.parameters.scope,
              audience: request.parameters.audience,
            })
            // Reached only after a successful sign-in. A rejection goes back to the dialog
            // instead, and the promise from `authorize` stays pending for the next try.
            setRequest(null)
            request.resolve(session)
          }}
          onCancel={() => {
            setRequest(null)
            // The `code` lets callers tell a cancellation from a real failure.
            request.reject(
              Object.assign(new Error('User cancelled the Auth'), { code: 'a0.session.user_cancelled' }),
            )
          }}
        />
      )}
    </IdentityContext.Provider>
  )
}
