export { ConnectedChangePasswordOpenMailScreen as default } from './ChangePasswordOpenMailScreen.connector'
