import type { Teaser } from '../feeds'
import { nextOffset } from '../repeatedPages'

/** A section's stories as the reader has them in front: nothing in it ever moves, it only grows. */
type GrowingList = {
  section: string
  /** With this the list began. */
  firstPage: Teaser[]
  teasers: Teaser[]
  /** Where the next page begins, as the content service counts. */
  nextOffset: number
}

export const startList = (section: string, firstPage: Teaser[] = []): GrowingList => ({
  section,
  firstPage,
  teasers: firstPage,
  nextOffset: nextOffset(firstPage.length),
})

const idOf = ({ storyUuid, uuid }: Teaser) => storyUuid || uuid

/** The page begins with stories that stand in the list already, and with those that newer ones have pushed down. */
export function addPage(list: GrowingList, page: Teaser[]): GrowingList {
  const shown = new Set(list.teasers.map(idOf))
  const added = page.filter((teaser) => !shown.has(idOf(teaser)) && shown.add(idOf(teaser)))
  return {
    ...list,
    teasers: added.length > 0 ? [...list.teasers, ...added] : list.teasers,
    nextOffset: nextOffset(list.nextOffset + page.length),
  }
}

/** Whether a first page that came later brings stories that the list began without. */
export const hasNewStories = ({ firstPage }: GrowingList, latest: Teaser[]): boolean =>
  latest.length > firstPage.length ||
  (latest.length > 0 && firstPage.length > 0 && idOf(latest[0]!) !== idOf(firstPage[0]!))

export const filterExcludingHome = (teasers: Teaser[], storyIds: ReadonlySet<string>): Teaser[] =>
  teasers.filter(({ storyUuid }) => !storyUuid || !storyIds.has(storyUuid))
