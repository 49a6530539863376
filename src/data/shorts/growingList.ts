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

/**
 * Whether `latest`, the section's current first page, has a story that is not in the list yet. Stories that are older
 * than the list don't count: they move up from the next page when a story above them is removed.
 */
export function hasNewStories({ teasers }: GrowingList, latest: Teaser[]): boolean {
  const shown = new Set(teasers.map(idOf))
  const oldest = Math.min(...teasers.map(({ publishedDate }) => publishedDate))
  return latest.some((teaser) => teaser.publishedDate >= oldest && !shown.has(idOf(teaser)))
}

export const filterExcludingHome = (teasers: Teaser[], storyIds: ReadonlySet<string>): Teaser[] =>
  teasers.filter(({ storyUuid }) => !storyUuid || !storyIds.has(storyUuid))
