export { IdentityProvider, useIdentity } from './IdentityProvider.web'
export { getStoredCredentials } from './session.web'
export type * from './types'
