import type { PropsWithChildren } from 'react'
import { selectIdentityTenant } from '@/config'
import { IdentityProvider } from '@/platform/identity'

/** A station without an identity provider has no signed-in readers, and all else of the app. */
export function StationIdentityProvider({ children }: PropsWithChildren) {
  const tenant = selectIdentityTenant()
  return tenant ? <IdentityProvider {...tenant}>{children}</IdentityProvider> : children
}
