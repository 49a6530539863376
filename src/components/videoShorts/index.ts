export { VideoShortsItem } from './VideoShortsItem'
