/*
 * Builds the items that the story shorts display, from one or two lists of `useSectionTeasers`. On
 * the home screen, the polled Top Stories come first and the local news is appended page by page;
 * otherwise a single section is shown from the story that `useShortsStart` finds. The stories are
 * merged or cut first, and `useInjectedItems` then adds ads and special pages, so start positions
 * count stories only. Refreshing and retrying act on the same lists that supply the loading state
 * and the error.
 */
import { useMemo } from 'react'
import {
  selectBundleId,
  selectCustomTeaserConfig,
  selectFfEnableCustomTeaser,
  selectFfEnableGeneralAlertScrollerShorts,
  selectFeedbackShortIndex,
  selectShortsAdIntervalConfig,
  selectShortsGeneralAlertScrollerSectionTitle,
  selectWeatherWidgetShortsIndex,
} from '@/config'
import { withoutDuplicates } from '@/lib/withoutDuplicates'
import { injectAdsShorts } from '../ads/injectAds'
import { PAGE_TYPES } from '../ads/targetingInfo'
import { useAlerts } from '../alerts'
import {
  FeedSectionSlugs,
  injectCustomTeaserShorts,
  injectFeedbackShort,
  injectGeneralAlertScrollerShorts,
  injectWeatherWidgetShorts,
  TeaserType,
  type FeedItem,
  type Teaser,
  type TeaserAd,
} from '../feeds'
import { useAppSelector } from '../hooks'
import { selectPpid } from '../ppid'
import { useShouldShowWeatherWidget } from '../weather'
import { SHORTS_NAV_SECTION_TEASERS_LIMIT } from './prefetchShortsSectionTeasersForNavigation'
import { useIsFeedbackDue } from './useIsFeedbackDue'
import { SECTION_TEASERS_POLLING_INTERVAL, useSectionTeasers } from './useSectionTeasers'
import { useShortsStart, type ShortsTarget } from './useShortsStart'

/** Stories to show. Without a `section`, the shorts show the Top Stories, followed by the local news. */
export type ShortsSource = ShortsTarget & {
  section?: string
  /** Id of a story to leave out, because the reader has it open. */
  excludeStoryUuid?: string
}

/**
 * One shared array, so that the memoized items stay the same while there is nothing to show.
 */
const NONE: Teaser[] = []

/**
 * Inserts ads and special pages, such as the weather, between the stories. Special pages without content are left out.
 */
function useInjectedItems(teasers: Teaser[]): FeedItem[] {
  const publisherProvidedID = useAppSelector(selectPpid)
  const shortsAdIntervalConfig = useAppSelector(selectShortsAdIntervalConfig)
  const { shouldShowWeatherWidget } = useShouldShowWeatherWidget()
  const weatherIndex = useAppSelector(selectWeatherWidgetShortsIndex)
  // `useAlerts` has its own line because behind the `&&` below it would be called only while the
  // flag is on, and React needs the same hooks in each render.
  const hasGeneralAlerts = Boolean(useAlerts().generalAlerts?.length)
  const hasAlertsPage = useAppSelector(selectFfEnableGeneralAlertScrollerShorts) && hasGeneralAlerts
  const alertsSection = useAppSelector(selectShortsGeneralAlertScrollerSectionTitle)
  const customTeaser = useAppSelector(selectCustomTeaserConfig)
  const hasCustomTeaser =
    useAppSelector(selectFfEnableCustomTeaser) && Boolean(customTeaser.imageUri && customTeaser.webUrl)
  const isFeedbackDue = useIsFeedbackDue()
  const feedbackIndex = useAppSelector(selectFeedbackShortIndex)

  return useMemo(() => {
    // Without stories, ads and special pages would fill the screen and leave no room for the retry
    // button.
    if (teasers.length === 0) return teasers
    const teaserAd: TeaserAd = {
      teaserType: TeaserType.DfpAd,
      publisherProvidedID,
      targetingInfo: { path: '/', page: PAGE_TYPES.home, bundle_id: selectBundleId() },
    }
    // Keep this order, because each configured index also counts the items that the previous lines have inserted.
    let items: FeedItem[] = injectAdsShorts({ teasers, teaserAd, shortsAdIntervalConfig })
    items = injectWeatherWidgetShorts(shouldShowWeatherWidget, items, weatherIndex)
    items = injectGeneralAlertScrollerShorts(items, hasAlertsPage, alertsSection)
    items = injectCustomTeaserShorts(items, hasCustomTeaser, customTeaser)
    // The feedback card comes last, so its index counts stories, ads and the other special pages.
    return injectFeedbackShort(items, isFeedbackDue, feedbackIndex)
  }, [
    teasers,
    publisherProvidedID,
    shortsAdIntervalConfig,
    shouldShowWeatherWidget,
    weatherIndex,
    hasAlertsPage,
    alertsSection,
    hasCustomTeaser,
    customTeaser,
    isFeedbackDue,
    feedbackIndex,
  ])
}

/** Items of the story shorts, their loading state, and whether newer stories are available. */
export function useShortsTeaserData(source: ShortsSource = {}) {
  const { section, initialIndex, initialStoryUuid, excludeStoryUuid } = source
  const isHome = section === undefined
  // Hooks cannot be called conditionally, so this list is skipped when a section is shown.
  // `excludeHomeTeasers` must be off, or the Top Stories would hide themselves.
  const topStories = useSectionTeasers({
    section: FeedSectionSlugs.TOP_STORIES,
    excludeHomeTeasers: false,
    pollingInterval: SECTION_TEASERS_POLLING_INTERVAL,
    skip: !isHome,
  })
  // On the home screen this list is lazy and stays empty until `fetchMore` or `retry` asks for a
  // page. In a section, `keptStoryUuid` keeps the first story in the list even if it is a Top
  // Story; otherwise the search would not find it.
  const ofSection = useSectionTeasers({
    section: section ?? FeedSectionSlugs.LOCAL,
    keptStoryUuid: initialStoryUuid,
    ...(isHome
      ? { titleFallback: 'Local', lazy: true }
      : { limit: SHORTS_NAV_SECTION_TEASERS_LIMIT, pollingInterval: SECTION_TEASERS_POLLING_INTERVAL }),
  })
  // An empty target starts at 0 without a search, so the home screen does not load local pages
  // early.
  const { start, isSearching, startAtNewest } = useShortsStart(
    isHome ? {} : { initialIndex, initialStoryUuid },
    ofSection,
  )

  const teasers = useMemo(() => {
    // Local stories wait for the Top Stories, so that the shorts do not open with them.
    if (isHome && topStories.teasers.length === 0) return NONE
    if (isHome) return withoutDuplicates([...topStories.teasers, ...ofSection.teasers])
    if (start === undefined) return NONE
    // `start` is an index in the unfiltered list, so cut before removing the open story. With
    // `start` 3, the list L1, M1, M2, M3 begins at M3.
    const following = ofSection.teasers.slice(start)
    if (!excludeStoryUuid) return following
    return following.filter(({ uuid, storyUuid }) => ![uuid, storyUuid].includes(excludeStoryUuid))
  }, [isHome, topStories.teasers, ofSection.teasers, start, excludeStoryUuid])

  // The first list is the one that polls, so it alone decides whether newer stories are announced.
  const lists = isHome ? [topStories, ofSection] : [ofSection]
  return {
    feedItems: useInjectedItems(teasers),
    isLoading: isSearching || lists.some(({ isLoading }) => isLoading),
    error: lists.find(({ error }) => error !== null)?.error ?? null,
    hasNewDataAvailable: lists[0]!.hasNewDataAvailable,
    refreshToLatest() {
      // The old index belongs to the old list. If it were kept, the newest stories would be cut
      // off.
      startAtNewest()
      for (const { refreshToLatest } of lists) refreshToLatest()
    },
    fetchMore: ofSection.fetchNext,
    // Loads a page for lists that failed or are empty and leaves the others alone. If the Top
    // Stories fail on the home screen, this also requests the local news while that list is empty.
    retry() {
      for (const { error, teasers, fetchNext } of lists)
        if (error !== null || teasers.length === 0) void fetchNext()
    },
  }
}
