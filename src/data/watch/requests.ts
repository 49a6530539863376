import { NetworkError, type HttpClient } from '../http'
import { mapWatchShowtimesResponseToModel, mapWatchShowtimesResponseToModelV2 } from './showtimesMapper'
import { watchResponse, type WatchPage, type WatchShowtime } from './types'
import { mapWatchResponseToModel } from './watchMapper'

export type WatchTeasersQuery = {
  siteSlug: string
  /** Path of the section, with its leading "/". */
  sectionSlug: string
  pageSize: number
  offset: number
  featuredOnly: boolean
  /** With 0, the response has no featured videos. */
  featuredType: number
  videoType: number[]
  sectionName: string
  sectionDisplayName: string
}

/** Base URL of the image service, and the screen width in density-independent pixels. Both are for thumbnail URLs. */
export type WatchImageSettings = { imageBaseUrl: string; width: number }

export const getWatchEndpoint = (baseUrl: string, query: WatchTeasersQuery) =>
  `${baseUrl}/${query.siteSlug}${query.sectionSlug}` +
  `?size=${query.pageSize}&offset=${query.offset}` +
  `&featuredOnly=${query.featuredOnly}&featuredType=${query.featuredType}`

/**
 * Requests a page of a section's videos. The service may leave out empty lists, so a response only counts as a failure
 * if it has no known field at all.
 */
export async function requestWatchTeasers(
  client: HttpClient,
  watchBaseUrl: string,
  query: WatchTeasersQuery,
  { imageBaseUrl, width }: WatchImageSettings,
): Promise<WatchPage> {
  const request = { url: getWatchEndpoint(watchBaseUrl, query) }
  const body = await client.fetchV2<{ teasers?: unknown }>(request)
  if (Object.keys(watchResponse(body) ?? {}).length === 0)
    throw new NetworkError('The answer holds no videos', request, { data: body })

  const { videoType, sectionName, sectionDisplayName } = query
  return {
    ...mapWatchResponseToModel(body, videoType, sectionName, sectionDisplayName, imageBaseUrl, width),
    sentCount: Array.isArray(body.teasers) ? body.teasers.length : 0,
  }
}

export type ShowtimesQuery = {
  baseUrl: string
  stationUUID: string | undefined
  ffEnableWatchV2: boolean
  stationDisplayName: string | undefined
  providerName?: string
  didRefetch?: boolean
}

/** URL of the station's program guide, starting at the current minute. */
export const getWatchShowtimesEndpoint = (baseUrl: string, stationUUID: string | undefined) =>
  `${baseUrl}/api/rest/audience/epg/${stationUUID}?startDateTime=${new Date().toISOString().slice(0, 16)}Z`

/** Requests the station's schedule. If the first provider fails, requests it from a second one. */
export async function requestShowtimes(
  client: HttpClient,
  query: ShowtimesQuery,
): Promise<{ showtimes: string[] | WatchShowtime[] }> {
  const { baseUrl, stationUUID, providerName = '', didRefetch = false } = query
  const endpoint = getWatchShowtimesEndpoint(baseUrl, stationUUID)
  const url = providerName ? `${endpoint}&providerName=${providerName}` : endpoint
  const toModel = query.ffEnableWatchV2
    ? mapWatchShowtimesResponseToModelV2
    : mapWatchShowtimesResponseToModel
  try {
    return toModel(await client.fetchV2({ url }), query.stationDisplayName)
  } catch (error) {
    if (didRefetch) throw error
    return requestShowtimes(client, { ...query, providerName: 'gracenote', didRefetch: true })
  }
}
