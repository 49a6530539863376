import { selectBaseUrl } from '../config'
import { retryEvents } from '../connection/retryEvents'
import { selectIsDebugging, selectTeaserSource, SOURCE } from '../debug'
import { loadTeasers, type Teaser } from '../feeds'
import { quillmarkApi } from '../quillmarkApi'
import type { RootState } from '../rootReducer'

type SectionTeasersArgs = {
  /** Path on the station's site, for example "/news/local". */
  section: string
  limit: number
  /** 0 requests the section's first page. The service decides how many stories this page has. */
  offset: number
  /** Title for stories without a section title. */
  titleFallback: string
}

/** Newer pages are not reloaded, because several retry events can follow each other within seconds. */
const MIN_AGE_SECONDS = 10

const failure = (error: string) => ({ error: { status: 'CUSTOM_ERROR' as const, error } })

/** One page of a section's stories. Each page has its own entry in the query cache. */
export const sectionTeasersEndpoint = quillmarkApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getSectionTeasers: build.query<Teaser[], SectionTeasersArgs>({
      queryFn: async ({ section, offset, ...page }, { getState, forced }) => {
        const state = getState() as RootState
        if (!selectBaseUrl(state)) return failure('Missing base URL')
        try {
          const teasers = await loadTeasers(state, {
            ...page,
            path: section,
            section,
            offset,
            isInit: offset === 0,
            isRefreshing: offset === 0 && forced,
            source: selectIsDebugging(state) ? selectTeaserSource(state) : SOURCE.NETWORK,
          })
          return { data: teasers }
        } catch (caught) {
          return failure(caught instanceof Error ? caught.message : 'Failed to fetch teasers')
        }
      },
      /** Reloads a first page when the reader returns to the app or refreshes the news, and when the network returns. */
      async onCacheEntryAdded(page, { dispatch, cacheEntryRemoved }): Promise<void> {
        if (page.offset > 0) return
        const { initiate } = sectionTeasersEndpoint.endpoints.getSectionTeasers
        const stopListening = retryEvents.listen(
          () => void dispatch(initiate(page, { subscribe: false, forceRefetch: MIN_AGE_SECONDS })),
        )
        await cacheEntryRemoved
        stopListening()
      },
    }),
  }),
})

export const { useGetSectionTeasersQuery, useLazyGetSectionTeasersQuery } = sectionTeasersEndpoint
