import type { Teaser } from '../feeds'
import { nextOffset } from '../paging'

/** A section's stories as the reader sees them. The list only grows at its end, so that no story moves. */
type GrowingList = {
  section: string
  /** The section's first page when the list was created. */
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

/** Whether the section's `latest` first page is longer than the `shown` one, or begins with another story. */
export const hasNewStories = (shown: Teaser[], latest: Teaser[]): boolean =>
  latest.length > shown.length || (latest.length > 0 && idOf(latest[0]!) !== idOf(shown[0]!))

export const filterExcludingHome = (teasers: Teaser[], storyIds: ReadonlySet<string>): Teaser[] =>
  teasers.filter(({ storyUuid }) => !storyUuid || !storyIds.has(storyUuid))
