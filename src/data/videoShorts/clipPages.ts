import type { VideoShort, VideoShortsPage } from '../socialApi'

/** The pages of clips that have come so far. */
export type ClipPages = {
  pages: VideoShort[][]
  /** The number of the last page that there is; pages count from 0. */
  lastPage: number
  /** The latest first clip, by which a newer first page is known. */
  firstUrl?: string
}

export const NO_PAGES: ClipPages = { pages: [], lastPage: 0 }

const readClips = ({ data }: VideoShortsPage): VideoShort[] =>
  Array.isArray(data) ? data.filter((clip) => typeof clip?.url === 'string') : []

/** A first page that begins with another clip is new content: the pages after it start over. */
export function withFirstPage(known: ClipPages, answer: VideoShortsPage): ClipPages {
  const clips = readClips(answer)
  const firstUrl = clips[0]?.url ?? known.firstUrl
  const isNew = known.firstUrl !== undefined && firstUrl !== known.firstUrl
  return {
    pages: [clips, ...(isNew ? [] : known.pages.slice(1))],
    lastPage: Number(answer.total_pages) || 0,
    firstUrl,
  }
}

/** The number of the next page; none when all are there, or the first has yet to come. */
export const nextPage = ({ pages, lastPage }: ClipPages): number | undefined =>
  pages.length > 0 && lastPage > 0 && pages.length <= lastPage ? pages.length : undefined

/** Leaves the pages as they are if the answer came too late, or for another page. */
export const withNextPage = (known: ClipPages, asked: ClipPages, answer: VideoShortsPage): ClipPages =>
  known.firstUrl === asked.firstUrl && answer.current_page === nextPage(known)
    ? { ...known, pages: [...known.pages, readClips(answer)] }
    : known

/** Clips that moved on to the next page between two requests come twice. */
export const clipsOf = ({ pages }: ClipPages): VideoShort[] => [
  ...new Map(pages.flat().map((clip) => [clip.url, clip])).values(),
]
