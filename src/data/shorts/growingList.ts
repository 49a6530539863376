import type { Teaser } from '../feeds'
import { nextOffset } from '../paging'

/** A section's stories as the reader sees them. The list only grows at its end, so that no story moves. */
type GrowingList = {
  section: string
  /** The section's first page when the list was created. `hasNewStories` compares newer first pages with it. */
  firstPage: Teaser[]
  teasers: Teaser[]
  /** Offset of the next page in the content service's list. */
  nextOffset: number
}

export const startList = (section: string, firstPage: Teaser[] = []): GrowingList => ({
  section,
  firstPage,
  teasers: firstPage,
  nextOffset: nextOffset(firstPage.length),
})

const idOf = ({ storyUuid, uuid }: Teaser) => storyUuid || uuid

/**
 * Appends the stories of a page that are not in the list yet. Pages overlap, and newly published stories push older
 * ones to the next page.
 */
export function addPage(list: GrowingList, page: Teaser[]): GrowingList {
  const shown = new Set(list.teasers.map(idOf))
  const added = page.filter((teaser) => !shown.has(idOf(teaser)) && shown.add(idOf(teaser)))
  return {
    ...list,
    teasers: added.length > 0 ? [...list.teasers, ...added] : list.teasers,
    nextOffset: nextOffset(list.nextOffset + page.length),
  }
}

/** Whether the section has new stories since the list was created. `latest` is the section's current first page. */
export const hasNewStories = ({ firstPage }: GrowingList, latest: Teaser[]): boolean =>
  latest.length > firstPage.length ||
  (latest.length > 0 && firstPage.length > 0 && idOf(latest[0]!) !== idOf(firstPage[0]!))

export const filterExcludingHome = (teasers: Teaser[], storyIds: ReadonlySet<string>): Teaser[] =>
  teasers.filter(({ storyUuid }) => !storyUuid || !storyIds.has(storyUuid))
