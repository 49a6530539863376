export { ConnectedSearchScreen as default } from './SearchScreen.connector'
