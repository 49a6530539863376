import { videoShortsPage, type VideoShort, type VideoShortsPage } from '../socialApi'

type ClipPages = {
  pages: VideoShort[][]
  /** Number of the last available page. The first page has number 0. */
  lastPage: number
  /** URL of the first clip. When it changes, the later pages are outdated. */
  firstUrl?: string
}

export const NO_PAGES: ClipPages = { pages: [], lastPage: 0 }

const read = (response: VideoShortsPage): VideoShortsPage =>
  videoShortsPage(response) ?? { data: [], total_pages: 0 }

/** Replaces the first page. If it now starts with another clip, also drops the later pages, which are outdated. */
export function withFirstPage(known: ClipPages, response: VideoShortsPage): ClipPages {
  const { data: clips, total_pages: lastPage } = read(response)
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

/** Appends the next page. Returns `known` unchanged if the response is outdated, or contains another page. */
export function withNextPage(known: ClipPages, requested: ClipPages, response: VideoShortsPage): ClipPages {
  const { data, current_page: page } = read(response)
  return known.firstUrl === requested.firstUrl && hasMorePages(known) && page === known.pages.length
    ? { ...known, pages: [...known.pages, data] }
    : known
}

/** Returns all clips without duplicates: a clip can move to the next page between two requests. */
export const clipsOf = ({ pages }: ClipPages): VideoShort[] => [
  ...new Map(pages.flat().map((clip) => [clip.url, clip])).values(),
]
