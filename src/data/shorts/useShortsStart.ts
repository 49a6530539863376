import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { Teaser } from '../feeds'
import type { useSectionTeasers } from './useSectionTeasers'

/** The story with which the shorts begin: named, or by its place in the section's list. */
export type ShortsTarget = { initialIndex?: number; initialStoryUuid?: string }

/** After so many pages the story is taken for gone. */
const MOST_PAGES = 30

function findStart(teasers: Teaser[], { initialIndex = 0, initialStoryUuid }: ShortsTarget) {
  if (initialStoryUuid) return teasers.findIndex(({ storyUuid }) => storyUuid === initialStoryUuid)
  return initialIndex < teasers.length ? Math.max(initialIndex, 0) : -1
}

/**
 * Gives the place of the target in a section's list, which grows until it holds it; none while it is searched.
 * Once found, the place stays. Without such a story, its old place is the next best.
 */
export function useShortsStart(
  { initialIndex = 0, initialStoryUuid }: ShortsTarget,
  { teasers, isLoading, error, fetchNext }: ReturnType<typeof useSectionTeasers>,
) {
  const [start, setStart] = useState(initialStoryUuid || initialIndex > 0 ? undefined : 0)
  /** `length` is that of the list before the last page that was asked for. */
  const [search, setSearch] = useState({ pages: 0, length: -1 })

  const isOver = error !== null || search.pages === MOST_PAGES || search.length === teasers.length
  if (start === undefined && !isLoading) {
    const found = findStart(teasers, { initialIndex, initialStoryUuid })
    if (found >= 0) setStart(found)
    // Without any story the search goes on as soon as there are some.
    else if (isOver && teasers.length > 0) setStart(Math.max(findStart(teasers, { initialIndex }), 0))
  }

  const isAsking = useRef(false)
  const askForPage = useEffectEvent(async () => {
    if (isAsking.current) return
    isAsking.current = true
    await fetchNext()
    isAsking.current = false
    setSearch({ pages: search.pages + 1, length: teasers.length })
  })
  const isSearching = start === undefined && !isOver
  const needsPage = isSearching && !isLoading
  useEffect(() => {
    if (needsPage) void askForPage()
  }, [needsPage, search])

  return { start, isSearching, beginAtNewest: () => setStart(0) }
}
