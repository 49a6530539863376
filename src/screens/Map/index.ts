export { ConnectedMapScreen as default } from './MapScreen.connector'
