/*
 * Feeds the menu screen with its sections, search settings, texts and theme, and handles what the
 * reader does there. A search goes through the store to the search screen, while a pressed section
 * goes to `openSection` together with the station's configuration. Failed or empty loads are
 * handed to the automatic retry, and the screen gets the same `refetch` for a manual one.
 */
import {
  selectBrowserSections,
  selectExploreSectionListMaxItemsShown,
  selectFlavor,
  selectPublisherBaseUrl,
  selectSearchEnabledFlag,
  selectSearchPlaceholder,
  selectTopNavBar,
  selectWebViewSections,
} from '@/config'
import { selectSearchQuery, setQuery, useSections, type NavigationSection } from '@/data/explore'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { selectNewsTabHasShorts } from '@/data/shorts'
import { selectExploreScreenStrings } from '@/data/strings'
import { selectExploreScreenTheme } from '@/data/theme'
import { useAutoRetry } from '@/data/connection/useAutoRetry'
import { navigate, SCREENS } from '@/navigation'
import { Screens4, useAnalyticsScreenView } from '@/services/analytics'
import { ExploreScreen } from './ExploreScreen'
import { openSection } from './openSection'

export function ConnectedExploreScreen() {
  const dispatch = useAppDispatch()
  // Data takes precedence over an error: once sections are there, a later error does not count as
  // a failure. With neither data nor error, the menu is still loading and has not failed.
  const { data: sections, error, refetch } = useSections()
  // Treat an empty menu as a failure, because it would leave the reader with nothing to press.
  const hasFailed = sections ? sections.every((group) => group.sections.length === 0) : error !== undefined
  // Gets the combined flag and not `error`, so a request that succeeds with an empty menu counts
  // here too.
  useAutoRetry(hasFailed, refetch)
  const newsTabHasShorts = useAppSelector(selectNewsTabHasShorts)
  const station = selectFlavor()
  useAnalyticsScreenView({
    station,
    screen_type: SCREENS.EXPLORE,
    screen_name: Screens4.explore,
    screen_class: '/menu',
  })

  // Ignores an empty search. Otherwise the query is stored before the navigation, so that it is
  // already in the store when the search screen opens.
  const submitSearch = (text: string) => {
    if (!text) return
    dispatch(setQuery(text))
    navigate(SCREENS.SEARCH_SCREEN)
  }

  // The section lists and the base URL are read at the time of the press, but `station` and
  // `newsTabHasShorts` are the values of the latest render.
  const open = (section: NavigationSection) =>
    openSection(section, {
      feedlistSectionsConfig: selectTopNavBar().sections,
      webViewSections: selectWebViewSections(),
      browserSections: selectBrowserSections(),
      publisherBaseUrl: selectPublisherBaseUrl(),
      station,
      newsTabHasShorts,
    })

  return (
    <ExploreScreen
      sections={sections}
      hasFailed={hasFailed}
      retry={refetch}
      openSection={open}
      listDefaultLength={useAppSelector(selectExploreSectionListMaxItemsShown)}
      searchEnabledFlag={useAppSelector(selectSearchEnabledFlag)}
      searchPlaceholder={useAppSelector(selectSearchPlaceholder)}
      searchQuery={useAppSelector(selectSearchQuery)}
      submitSearch={submitSearch}
      strings={useAppSelector(selectExploreScreenStrings)}
      theme={useAppSelector(selectExploreScreenTheme)}
    />
  )
}
