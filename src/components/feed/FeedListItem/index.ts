export { renderItem, type FeedListItemSettings } from './FeedListItem'
