export * from './FeedItem'
export * from './Teaser'
