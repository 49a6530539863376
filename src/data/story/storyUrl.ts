import type { StoryDocument } from './Story'

/** How the reader reached a story. */
type StoryOrigin = {
  siteUrl: string
  /** Path of the section. Empty if the previous screen does not know it. */
  section: string
  /** Slug of this station's site. The story may come from another station. */
  siteSlug: string
  /** Link that the reader followed: a path or an absolute URL. */
  url: string
}

function pathOf(url: string): string {
  try {
    return new URL(url).pathname
  } catch {
    return url
  }
}

const navigationPath = ({ primaryTarget }: StoryDocument) =>
  primaryTarget?.sections?.[0]?.navigationPath ?? ''

/**
 * Whether the story belongs to another station. `primaryTarget` then describes the other station's site, so callers
 * use the path of the link that the reader followed.
 */
const isSyndicated = ({ primaryTarget }: StoryDocument, { siteSlug, url }: StoryOrigin) =>
  Boolean(url && siteSlug) && siteSlug !== primaryTarget?.site?.siteSlug

export function getStoryUrl(story: StoryDocument, origin: StoryOrigin): string {
  const site = origin.siteUrl.startsWith('https://') ? origin.siteUrl : `https://${origin.siteUrl}`
  if (isSyndicated(story, origin)) return site + pathOf(origin.url)
  return site + pathOf(navigationPath(story)) + (story.canonicalUrlOverride || story.canonicalUrl || '')
}

export function getSectionOfStory(story: StoryDocument, origin: StoryOrigin): string {
  if (!isSyndicated(story, origin)) return pathOf(navigationPath(story)) || origin.section
  const path = pathOf(origin.url)
  return path.slice(0, Math.max(path.lastIndexOf('/'), 0))
}
