import type { PropsWithChildren } from 'react'
import { selectIdentityTenant } from '@/config'
import { IdentityProvider } from '@/platform/identity'

/** Without an identity provider, a station's readers cannot sign in, but the rest of the app works. */
export function StationIdentityProvider({ children }: PropsWithChildren) {
  const tenant = selectIdentityTenant()
  return tenant ? <IdentityProvider {...tenant}>{children}</IdentityProvider> : children
}
