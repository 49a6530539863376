export { injectAds, keyOf, VideoShortsType, type FeedItem } from './FeedItem'
export { useVideoShorts } from './useVideoShorts'
