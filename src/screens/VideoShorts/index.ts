export { ConnectedVideoShortsScreen as default } from './VideoShortsScreen.connector'
