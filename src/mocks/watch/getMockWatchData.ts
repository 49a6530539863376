import { MOCK_WATCH_RESPONSE } from './MOCK_WATCH_RESPONSE'

type PageQuery = { featuredType?: number; offset: number; pageSize: number; featuredOnly: boolean }

/** Returns the page of mock videos that the Watch service would return for the query. */
export function getMockWatchData({ featuredType, offset, pageSize, featuredOnly }: PageQuery) {
  const featured = featuredType === 0 ? [] : [...MOCK_WATCH_RESPONSE.featured]
  const teasers = featuredOnly ? [] : MOCK_WATCH_RESPONSE.teasers.slice(offset, offset + pageSize)
  return {
    featured,
    teasers,
    featuredCount: featured.length,
    teaserCount: teasers.length,
    nextPageUrl: 'mockData',
  }
}
