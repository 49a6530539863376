export type WatchPageRequest = {
  siteSlug: string
  /** The section's path, with its leading "/". */
  sectionSlug: string
  pageSize: number
  offset: number
  featuredOnly: boolean
  /** 0 asks for no featured list. */
  featuredType: number
}

export const getWatchEndpoint = (baseUrl: string, request: WatchPageRequest) =>
  `${baseUrl}/${request.siteSlug}${request.sectionSlug}` +
  `?size=${request.pageSize}&offset=${request.offset}` +
  `&featuredOnly=${request.featuredOnly}&featuredType=${request.featuredType}`

/** The station's program guide from the current minute on. */
export const getWatchShowtimesEndpoint = (baseUrl: string, stationUUID: string | undefined) =>
  `${baseUrl}/api/rest/audience/epg/${stationUUID}?startDateTime=${new Date().toISOString().slice(0, 16)}Z`
