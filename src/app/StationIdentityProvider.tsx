import type { PropsWithChildren } from 'react'
import { selectIdentityTenant } from '@/config'
import { IdentityProvider } from '@/platform/identity'

/**
 * Connects the app to the station's identity provider. A station without one has no sign-in, but the app still works.
 */
export function StationIdentityProvider({ children }: PropsWithChildren) {
  const tenant = selectIdentityTenant()
  return tenant ? <IdentityProvider {...tenant}>{children}</IdentityProvider> : children
}
