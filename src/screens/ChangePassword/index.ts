export { ConnectedChangePasswordScreen as default } from './ChangePasswordScreen.connector'
