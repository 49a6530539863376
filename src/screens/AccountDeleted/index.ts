export { ConnectedAccountDeletedScreen as default } from './AccountDeletedScreen.connector'
