export { ConnectedExploreFeedListScreen as default } from './ExploreFeedListScreen.connector'
