export { ConnectedMeScreen as default } from './MeScreen.connector'
