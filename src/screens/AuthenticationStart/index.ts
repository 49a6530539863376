export { ConnectedAuthenticationStartScreen as default } from './AuthenticationStartScreen.connector'
