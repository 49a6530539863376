/*
 * Sends a search to the service and gives screens a list of teasers. The answer is parsed first,
 * then stories without an id and duplicates are dropped, and `transformSearchTeasers` maps the
 * rest with image settings taken from `meta`. An unusable answer is thrown as an error, so that it
 * does not look like a search without hits.
 */
import { ERRORS } from '@/lib/errors'
import { boolean, listOf, recordOf, string } from '@/lib/parsers'
import { withoutDuplicates } from '@/lib/withoutDuplicates'
import { reportError } from '@/platform/crashReporter'
import { remoteTeaser, type Teaser } from '../feeds/Teaser'
import { SEARCH_ENDPOINT } from '../http'
import { quillmarkApi } from '../quillmarkApi'
import { transformSearchTeasers } from './transformSearchTeasers'

export type SearchArguments = { query: string; limit?: number; offset?: number; pageSize?: number }

const searchResponse = recordOf({ success: boolean, message: string, data: listOf(remoteTeaser) })

export const searchEndpoint = quillmarkApi.injectEndpoints({
  endpoints: (build) => ({
    getSearch: build.query<Teaser[], SearchArguments>({
      query: ({ query, limit, offset, pageSize }) => ({
        url: SEARCH_ENDPOINT,
        params: { find: query, limit, offset, pagesize: pageSize },
      }),
      transformResponse: (response: unknown, meta) => {
        const { success, message, data } = searchResponse(response) ?? {}
        // A missing `success` is accepted as long as `data` was parsed. An explicit false fails
        // the search even if there is data.
        if (success === false || !data) throw new Error(message || 'Search failed')
        const usable = withoutDuplicates(data.filter(({ uuid }) => uuid))
        // An empty `data` is a valid answer without hits, but three stories that all lack an id
        // are an error.
        if (data.length > 0 && usable.length === 0) throw new Error('No story of the answer has an id')
        return meta ? transformSearchTeasers(meta.media2Url ?? '', meta.stationLogoSmall ?? '', usable) : []
      },
      transformErrorResponse: (error) => {
        reportError(error, ERRORS.SEARCH_FETCH)
        return error
      },
    }),
  }),
})

export const { useGetSearchQuery } = searchEndpoint

/**
 * `data` keeps the previous results while a new search is loading. `currentData` contains only results of this search
 * term.
 */
export function useSearch(search: SearchArguments) {
  const { data, currentData, fulfilledTimeStamp, error, isLoading, refetch } = useGetSearchQuery(search)
  return { data, currentData, loadedAt: fulfilledTimeStamp, error, isLoading, refetch }
}
