export { IdentityProvider, useIdentity } from './IdentityProvider.web'
export { getStoredCredentials } from './session.web'
export { sessionEnd } from './sessionEnd'
export type * from './types'
