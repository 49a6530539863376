export { ConnectedExploreScreen as default } from './ExploreScreen.connector'
