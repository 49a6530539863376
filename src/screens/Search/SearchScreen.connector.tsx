/*
 * Runs the search and decides when results reload, when the list jumps to the top and whether an
 * error shows. The term lives in the store: submitting a new one changes the store, which changes
 * `query`, and that makes useSearch load. Results may still belong to the previous term meanwhile,
 * so `currentData` tells whether the present term has loaded. Submitted searches and opened
 * results are logged on the way.
 */
import { useCallback, useEffect, useRef } from 'react'
import { openTeaser } from '@/components/feed'
import type { ListRef } from '@/components/kit/list'
import { useOnReturn } from '@/components/kit/useOnReturn'
import { selectPropertyConfigId } from '@/config'
import { selectSearchQuery, setQuery, useSearch } from '@/data/explore'
import type { Teaser } from '@/data/feeds'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { selectSearchScreenStrings, selectTeaserCardStrings } from '@/data/strings'
import { selectSearchScreenTheme, selectTeaserNewsFeedThemeConfig } from '@/data/theme'
import { useAutoRetry } from '@/data/connection/useAutoRetry'
import { ageOf, MAX_AGE_MS } from '@/lib/ageOf'
import { SCREENS } from '@/navigation'
import { Events4, getAnalytics4, Screens4, useAnalyticsScreenView } from '@/services/analytics'
import { SearchScreen } from './SearchScreen'

/** Searches the station's site for the search term in the store, and shows the results. */
export function ConnectedSearchScreen() {
  const dispatch = useAppDispatch()
  const station = selectPropertyConfigId()
  const query = useAppSelector(selectSearchQuery)
  const { data: results, currentData, loadedAt, error, isLoading, refetch } = useSearch({ query })
  useAutoRetry(error !== undefined, refetch)
  const resultCount = results?.length ?? 0

  // Refetches results older than MAX_AGE_MS when the reader returns. Before the first load there
  // is no time to compare, and nothing to reload.
  const reloadIfOld = useCallback(() => {
    if (loadedAt !== undefined && ageOf(loadedAt) > MAX_AGE_MS) void refetch()
  }, [loadedAt, refetch])
  useOnReturn(reloadIfOld)

  const listRef = useRef<ListRef<Teaser>>(null)
  const showFirstResult = () => listRef.current?.scrollToOffset({ offset: 0, animated: false })
  // Tests `currentData`, not `results`. If "rain" has loaded and "snow" then fails, `results` can
  // still hold the stories about rain, and the error must show instead of them.
  const hasLoaded = currentData !== undefined
  // If old results fail to reload, they stay until a retry succeeds.
  const shownError = hasLoaded ? undefined : error
  // When the results of the same search reload, the reader keeps their place.
  useEffect(() => {
    // Runs when the term changes or its results first arrive. A reload of the same term leaves
    // both dependencies as they were, so it doesn't scroll.
    if (hasLoaded) showFirstResult()
  }, [query, hasLoaded])

  useAnalyticsScreenView(
    { screen_type: SCREENS.SEARCH_SCREEN, screen_name: Screens4.search_results },
    { isOnce: true },
  )

  const submitSearch = (text: string) => {
    // An empty text leaves the last search and its results in place, and isn't logged.
    if (!text) return
    void getAnalytics4().logEvent(
      Events4.SiteSearch,
      { station, screen: text, screen_type: SCREENS.SEARCH_SCREEN },
      { search_term: text, screen_class: '/search' },
    )
    dispatch(setQuery(text))
    // Submitting the same term again doesn't change the store, so no new search would start by
    // itself. After "rain" has failed, a second "rain" therefore refetches here, while "snow"
    // loads through the changed query.
    if (shownError && text === query) void refetch()
    // Needed for a repeated term, for which the effect above doesn't run.
    showFirstResult()
  }

  // Memoized because the result cards are. A new term or a different number of results gives a new
  // function, and the cards then render again.
  const openResult = useCallback(
    (teaser: Teaser, index: number) => {
      // The log isn't awaited, so the story opens without delay.
      void getAnalytics4().logEvent(Events4.SearchResultSelected, {
        search_term: query,
        search_result: teaser.title,
        num_search_results: resultCount,
        timestamp: Date.now(),
      })
      openTeaser(teaser, { storyPosition: index })
    },
    [query, resultCount],
  )

  return (
    <SearchScreen
      listRef={listRef}
      query={query}
      submitSearch={submitSearch}
      results={results}
      isLoading={isLoading}
      error={shownError}
      refetch={refetch}
      onPress={openResult}
      searchStrings={useAppSelector(selectSearchScreenStrings)}
      strings={useAppSelector(selectTeaserCardStrings)}
      teaserCardTheme={useAppSelector(selectTeaserNewsFeedThemeConfig)}
      theme={useAppSelector(selectSearchScreenTheme)}
    />
  )
}
