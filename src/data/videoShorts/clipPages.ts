import { videoShortsPage, type VideoShort, type VideoShortsPage } from '../socialApi'

/** The pages of clips that have come so far. */
type ClipPages = {
  pages: VideoShort[][]
  /** The number of the last page that there is; pages count from 0. */
  lastPage: number
  /** The latest first clip, by which a newer first page is known. */
  firstUrl?: string
}

export const NO_PAGES: ClipPages = { pages: [], lastPage: 0 }

const read = (answer: VideoShortsPage): VideoShortsPage =>
  videoShortsPage(answer) ?? { data: [], total_pages: 0 }

/** A first page that begins with another clip is new content: the pages after it start over. */
export function withFirstPage(known: ClipPages, answer: VideoShortsPage): ClipPages {
  const { data: clips, total_pages: lastPage } = read(answer)
  const firstUrl = clips[0]?.url ?? known.firstUrl
  const isNew = known.firstUrl !== undefined && firstUrl !== known.firstUrl
  return {
    pages: [clips, ...(isNew ? [] : known.pages.slice(1))],
    lastPage,
    firstUrl,
  }
}

export const hasMorePages = ({ pages, lastPage }: ClipPages): boolean =>
  pages.length > 0 && lastPage > 0 && pages.length <= lastPage

/** Leaves the pages as they are if the answer came too late, or for another page. */
export function withNextPage(known: ClipPages, asked: ClipPages, answer: VideoShortsPage): ClipPages {
  const { data, current_page: page } = read(answer)
  return known.firstUrl === asked.firstUrl && hasMorePages(known) && page === known.pages.length
    ? { ...known, pages: [...known.pages, data] }
    : known
}

/** Clips that moved on to the next page between two requests come twice. */
export const clipsOf = ({ pages }: ClipPages): VideoShort[] => [
  ...new Map(pages.flat().map((clip) => [clip.url, clip])).values(),
]
