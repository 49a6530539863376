export { ConnectedWatchScheduleScreen as default } from './WatchScheduleScreen.connector'
