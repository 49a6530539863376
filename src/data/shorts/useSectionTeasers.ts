import { useCallback, useMemo, useRef, useState } from 'react'
import { selectBaseUrl } from '../config'
import { FeedSectionSlugs, type Teaser } from '../feeds'
import { useAppSelector } from '../hooks'
import { MAX_REPEATED_PAGES, PAGE_OVERLAP } from '../paging'
import { useAutoRetry } from '../connection/useAutoRetry'
import { addPage, filterExcludingHome, hasNewStories, startList } from './growingList'
import { getSectionTitle, resolveSectionPath } from './resolveSectionPath'
import {
  sectionTeasersEndpoint,
  useGetSectionTeasersQuery,
  useLazyGetSectionTeasersQuery,
} from './sectionTeasersEndpoint'

export const SECTION_TEASERS_POLLING_INTERVAL = 30_000

const NONE: Teaser[] = []
const { useQueryState, useQuerySubscription } = sectionTeasersEndpoint.endpoints.getSectionTeasers

type SectionTeasersOptions = {
  /** Key or path of the section. */
  section: string
  limit?: number
  /** Title for stories without a section title. Defaults to the title of the section. */
  titleFallback?: string
  /** Hides stories that are also among the Top Stories. */
  excludeHomeTeasers?: boolean
  /** The Top Stories on the screen, which `excludeHomeTeasers` hides. By default, these are the latest ones. */
  shownTopStories?: Teaser[]
  /** Id of a story that `excludeHomeTeasers` does not hide. */
  keptStoryUuid?: string
  /** Loads no page before `fetchNext` is called, not even the first one. */
  lazy?: boolean
  /** Milliseconds between checks for newer stories. While the app is hidden, they wait until the reader returns. */
  pollingInterval?: number
  /** Shows newer stories as soon as they have loaded, instead of when `refreshToLatest` is called. */
  showNewest?: boolean
  skip?: boolean
}

const textOf = (error: unknown): string | null =>
  typeof error === 'object' && error !== null && 'error' in error ? String(error.error) : null

/**
 * A section's stories as a list that grows page by page. By default, newer stories are hidden until `refreshToLatest` is
 * called.
 */
export function useSectionTeasers({
  section: sectionOrKey,
  limit = 10,
  titleFallback: givenTitle,
  excludeHomeTeasers = true,
  shownTopStories,
  keptStoryUuid,
  lazy = false,
  pollingInterval = 0,
  showNewest = false,
  skip = false,
}: SectionTeasersOptions) {
  const section = resolveSectionPath(sectionOrKey)
  const titleFallback = givenTitle ?? getSectionTitle(section)
  const hasService = useAppSelector(selectBaseUrl) !== ''
  const isSubscribed = hasService && !lazy && !skip
  const refetchOnFocus = pollingInterval > 0

  const firstPageArgs = { section, limit, offset: 0, titleFallback }
  const { refetch } = useQuerySubscription(firstPageArgs, {
    skip: !isSubscribed,
    pollingInterval,
    skipPollingIfUnfocused: true,
    // On mount, refetch a cached page that is older than `pollingInterval`, because polling starts only after that time.
    // This option is in seconds.
    refetchOnMountOrArgChange: pollingInterval > 0 && pollingInterval / 1000,
    refetchOnFocus,
  })
  const firstPage = useQueryState(firstPageArgs)
  useAutoRetry(isSubscribed && firstPage.isError, refetch)
  const home = useGetSectionTeasersQuery(
    { section: FeedSectionSlugs.TOP_STORIES, limit, offset: 0, titleFallback: 'Top Stories' },
    { skip: !excludeHomeTeasers || !hasService, refetchOnFocus },
  )
  const isFirstLoad = firstPage.isLoading || (isSubscribed && firstPage.isUninitialized) || home.isLoading
  const [requestPage, laterPage] = useLazyGetSectionTeasersQuery()

  const [list, setList] = useState(() => startList(section))
  const [topStories, setTopStories] = useState(NONE)

  // Show the first page only after the Top Stories have loaded, because they determine which stories to hide.
  const latest = (!home.isLoading && firstPage.data) || NONE
  const latestTopStories = shownTopStories ?? home.data ?? NONE
  // For the same reason, replace both lists at the same time.
  const canReplace = showNewest && !firstPage.isFetching && !home.isFetching
  const isDue = (shown: Teaser[], newest: Teaser[]) =>
    newest.length > 0 && (shown.length === 0 || (canReplace && shown !== newest))
  if (list.section !== section) setList(startList(section))
  else if (isDue(list.firstPage, latest)) setList(startList(section, latest))
  if (isDue(topStories, latestTopStories)) setTopStories(latestTopStories)

  const hasList = list.teasers.length > 0
  const refreshToLatest = useCallback(() => {
    if (latestTopStories.length > 0) setTopStories(latestTopStories)
    const restartList = (firstPage: Teaser[]) =>
      setList((shown) => (shown.firstPage === firstPage ? shown : startList(section, firstPage)))
    if (!lazy) {
      if (latest.length > 0) restartList(latest)
    } else if (hasList) {
      // A lazy list does not poll, so `latest` may be empty or outdated. Request the first page instead.
      void requestPage({ section, limit, offset: 0, titleFallback }).then(
        ({ data }) => data?.length && restartList(data),
      )
    }
  }, [section, limit, titleFallback, lazy, hasList, latest, latestTopStories, requestPage])

  const toHiddenIds = useCallback(
    (home: Teaser[]) => {
      const shownAtHome = new Set(excludeHomeTeasers ? home.flatMap(({ storyUuid }) => storyUuid || []) : [])
      if (keptStoryUuid) shownAtHome.delete(keptStoryUuid)
      return shownAtHome
    },
    [excludeHomeTeasers, keptStoryUuid],
  )
  const hiddenStoryIds = useMemo(() => toHiddenIds(topStories), [toHiddenIds, topStories])
  const teasers = useMemo(() => filterExcludingHome(list.teasers, hiddenStoryIds), [list, hiddenStoryIds])

  const fetchingSection = useRef<string>(undefined)
  const fetchNext = useCallback(async () => {
    if (isFirstLoad || fetchingSection.current === section) return
    fetchingSection.current = section
    try {
      let grown = list
      // If a page adds no visible story, load the next page too, because the screen requests more stories only after
      // its list has changed.
      for (let tries = 0; tries < MAX_REPEATED_PAGES; tries++) {
        const offset = grown.nextOffset
        const size = offset === 0 ? limit : limit + PAGE_OVERLAP
        const { data } = await requestPage({ section, limit: size, offset, titleFallback })
        if (!data?.length) break
        const { length } = grown.teasers
        grown = offset === 0 ? startList(section, data) : addPage(grown, data)
        const isEnd = grown.teasers.length === length && data.length <= PAGE_OVERLAP
        if (isEnd || filterExcludingHome(grown.teasers, hiddenStoryIds).length > teasers.length) break
      }
      // If `refreshToLatest` has replaced the list during the request, drop the page, because it would leave a gap.
      setList((shown) => (shown === list || shown.firstPage === grown.firstPage ? grown : shown))
    } finally {
      if (fetchingSection.current === section) fetchingSection.current = undefined
    }
  }, [isFirstLoad, list, teasers, hiddenStoryIds, requestPage, section, limit, titleFallback])

  const latestHiddenIds = toHiddenIds(latestTopStories)
  const withoutTopStories = (page: Teaser[]) => filterExcludingHome(page, latestHiddenIds)
  const laterError = laterPage.originalArgs?.section === section ? laterPage.error : undefined
  return {
    teasers,
    /** Another array each time newer stories replace the list. */
    firstPage: list.firstPage,
    isLoading: isFirstLoad || laterPage.isLoading,
    error: textOf(firstPage.error ?? laterError),
    hasNewDataAvailable:
      hasList && hasNewStories(withoutTopStories(list.firstPage), withoutTopStories(latest)),
    refreshToLatest,
    fetchNext,
  }
}
