import { selectBaseUrl } from '../config'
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
      // A first page reloads when the reader refreshes the news or asks for new stories.
      providesTags: (_teasers, _error, { offset }) => (offset === 0 ? ['News'] : []),
    }),
  }),
})

export const { useGetSectionTeasersQuery, useLazyGetSectionTeasersQuery } = sectionTeasersEndpoint
