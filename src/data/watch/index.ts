export { fetchWatchSectionFeedModelInit } from './fetchWatchSectionFeedModelInit'
export * from './types'
export * from './watchSlice'
