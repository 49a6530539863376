import type { PropsWithChildren } from 'react'
import { selectAuth0Client, selectAuth0Domain } from '@/config'
import { IdentityProvider } from '@/platform/identity'

/** A station without an identity provider has no signed-in readers, and all else of the app. */
export function StationIdentityProvider({ children }: PropsWithChildren) {
  const domain = selectAuth0Domain()
  const clientId = selectAuth0Client()
  if (!domain || !clientId) return children
  return (
    <IdentityProvider domain={domain} clientId={clientId}>
      {children}
    </IdentityProvider>
  )
}
