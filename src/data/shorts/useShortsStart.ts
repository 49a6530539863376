import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { Teaser } from '../feeds'
import type { useSectionTeasers } from './useSectionTeasers'

/** First story of the shorts, by its id or by its index in the section's list. */
export type ShortsTarget = { initialIndex?: number; initialStoryUuid?: string }

/** Maximum number of pages that are searched for the first story. */
const MAX_PAGES = 30

function findStart(teasers: Teaser[], { initialIndex = 0, initialStoryUuid }: ShortsTarget) {
  if (initialStoryUuid) return teasers.findIndex(({ storyUuid }) => storyUuid === initialStoryUuid)
  return initialIndex < teasers.length ? Math.max(initialIndex, 0) : -1
}

/**
 * Finds the index of the first story of the shorts in a section's list. Loads pages until the list contains the story.
 * `start` is undefined during the search. If the story is missing, the shorts start at `initialIndex`.
 */
export function useShortsStart(
  { initialIndex = 0, initialStoryUuid }: ShortsTarget,
  { teasers, isLoading, error, fetchNext }: ReturnType<typeof useSectionTeasers>,
) {
  const [start, setStart] = useState(initialStoryUuid || initialIndex > 0 ? undefined : 0)
  /** `length` is the list's length when the latest page was requested. If it stays the same, the list has ended. */
  const [search, setSearch] = useState({ pages: 0, length: -1 })

  const hasSearchEnded = error !== null || search.pages === MAX_PAGES || search.length === teasers.length
  if (start === undefined && !isLoading) {
    const found = findStart(teasers, { initialIndex, initialStoryUuid })
    if (found >= 0) setStart(found)
    // While the list is empty, for example after an error, wait for stories.
    else if (hasSearchEnded && teasers.length > 0) setStart(Math.max(findStart(teasers, { initialIndex }), 0))
  }

  const isLoadingPage = useRef(false)
  const loadPage = useEffectEvent(async () => {
    if (isLoadingPage.current) return
    isLoadingPage.current = true
    await fetchNext()
    isLoadingPage.current = false
    setSearch({ pages: search.pages + 1, length: teasers.length })
  })
  const isSearching = start === undefined && !hasSearchEnded
  const needsPage = isSearching && !isLoading
  useEffect(() => {
    if (needsPage) void loadPage()
  }, [needsPage, search])

  return { start, isSearching, startAtNewest: () => setStart(0) }
}
