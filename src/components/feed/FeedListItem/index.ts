export { FeedListItem, renderItem, type FeedListItemSettings } from './FeedListItem'
