export { ConnectedFeedScreen } from './FeedScreen.connector'
