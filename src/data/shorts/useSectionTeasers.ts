import { useCallback, useMemo, useRef, useState } from 'react'
import { selectBaseUrl } from '../config'
import { FeedSectionSlugs, type Teaser } from '../feeds'
import { useAppSelector } from '../hooks'
import { MOST_REPEATED_PAGES, PAGE_OVERLAP } from '../repeatedPages'
import { useRetryMoments } from '../connection/useRetryMoments'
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
  /** By its key or its path. */
  section: string
  limit?: number
  /** Of stories that come without a section's title; that of the section when absent. */
  titleFallback?: string
  /** Leaves out what the reader finds among the Top Stories. */
  excludeHomeTeasers?: boolean
  /** This story stays all the same. */
  keptStoryUuid?: string
  /** The first page, too, comes only with `fetchNext`. */
  lazy?: boolean
  /** Milliseconds between two looks for newer stories; none while the app is hidden. */
  pollingInterval?: number
  skip?: boolean
}

const textOf = (error: unknown): string | null =>
  typeof error === 'object' && error !== null && 'error' in error ? String(error.error) : null

/** One section's stories as a list that grows page by page; newer ones wait until the reader asks. */
export function useSectionTeasers({
  section: sectionOrKey,
  limit = 10,
  titleFallback: givenTitle,
  excludeHomeTeasers = true,
  keptStoryUuid,
  lazy = false,
  pollingInterval = 0,
  skip = false,
}: SectionTeasersOptions) {
  const section = resolveSectionPath(sectionOrKey)
  const titleFallback = givenTitle ?? getSectionTitle(section)
  const hasService = useAppSelector(selectBaseUrl) !== ''
  const isSubscribed = hasService && !lazy && !skip

  const firstPageArgs = { section, limit, offset: 0, titleFallback }
  const { refetch } = useQuerySubscription(firstPageArgs, {
    skip: !isSubscribed,
    pollingInterval,
    skipPollingIfUnfocused: true,
  })
  const firstPage = useQueryState(firstPageArgs)
  useRetryMoments(isSubscribed && firstPage.isError && !firstPage.data, refetch)
  const home = useGetSectionTeasersQuery(
    { section: FeedSectionSlugs.TOP_STORIES, limit, offset: 0, titleFallback: 'Top Stories' },
    { skip: !excludeHomeTeasers || !hasService },
  )
  const isFirstLoad = firstPage.isLoading || (isSubscribed && firstPage.isUninitialized) || home.isLoading
  const [requestPage, laterPage] = useLazyGetSectionTeasersQuery()

  const [list, setList] = useState(() => startList(section))
  const [topStories, setTopStories] = useState(NONE)

  // The first stories are shown as they come, but not before it is known which of them to leave out.
  const latest = (!home.isLoading && firstPage.data) || NONE
  const latestTopStories = home.data ?? NONE
  if (list.section !== section) setList(startList(section))
  else if (list.teasers.length === 0 && latest.length > 0) setList(startList(section, latest))
  if (topStories.length === 0 && latestTopStories.length > 0) setTopStories(latestTopStories)

  const hasList = list.teasers.length > 0
  const refreshToLatest = useCallback(() => {
    if (latestTopStories.length > 0) setTopStories(latestTopStories)
    const begin = (firstPage: Teaser[]) =>
      setList((shown) => (shown.firstPage === firstPage ? shown : startList(section, firstPage)))
    if (!lazy) {
      if (latest.length > 0) begin(latest)
    } else if (hasList) {
      // Nobody has looked for newer stories here.
      void requestPage({ section, limit, offset: 0, titleFallback }).then(
        ({ data }) => data?.length && begin(data),
      )
    }
  }, [section, limit, titleFallback, lazy, hasList, latest, latestTopStories, requestPage])

  const leftOut = useMemo(() => {
    const shownAtHome = new Set(
      excludeHomeTeasers ? topStories.flatMap(({ storyUuid }) => storyUuid || []) : [],
    )
    if (keptStoryUuid) shownAtHome.delete(keptStoryUuid)
    return shownAtHome
  }, [excludeHomeTeasers, keptStoryUuid, topStories])
  const teasers = useMemo(() => filterExcludingHome(list.teasers, leftOut), [list, leftOut])

  const fetchingSection = useRef<string>(undefined)
  const fetchNext = useCallback(async () => {
    if (isFirstLoad || fetchingSection.current === section) return
    fetchingSection.current = section
    try {
      let grown = list
      // A page without a story to show would end the list: nothing asks for the next one then.
      for (let tries = 0; tries < MOST_REPEATED_PAGES; tries++) {
        const offset = grown.nextOffset
        const size = offset === 0 ? limit : limit + PAGE_OVERLAP
        const { data } = await requestPage({ section, limit: size, offset, titleFallback })
        if (!data?.length) break
        const { length } = grown.teasers
        grown = offset === 0 ? startList(section, data) : addPage(grown, data)
        const isEnd = grown.teasers.length === length && data.length <= PAGE_OVERLAP
        if (isEnd || filterExcludingHome(grown.teasers, leftOut).length > teasers.length) break
      }
      // Behind a list that began anew meanwhile, the page would leave a gap.
      setList((shown) => (shown === list || shown.firstPage === grown.firstPage ? grown : shown))
    } finally {
      if (fetchingSection.current === section) fetchingSection.current = undefined
    }
  }, [isFirstLoad, list, teasers, leftOut, requestPage, section, limit, titleFallback])

  const laterError = laterPage.originalArgs?.section === section ? laterPage.error : undefined
  return {
    teasers,
    isLoading: isFirstLoad || laterPage.isLoading,
    error: textOf(firstPage.error ?? laterError),
    hasNewDataAvailable: hasList && hasNewStories(list, latest),
    refreshToLatest,
    fetchNext,
  }
}
