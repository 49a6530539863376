export { ConnectedUpdateScreenNameScreen as default } from './UpdateScreenNameScreen.connector'
