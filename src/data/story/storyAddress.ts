import type { StoryDocument } from './Story'

/** Where and how the reader came upon a story. */
type StoryOrigin = {
  siteUrl: string
  /** The section path that the opening screen knows. */
  section: string
  /** The station's slug. */
  siteSlug: string
  /** The link that was followed: a path, or a full address. */
  url: string
}

function pathOf(address: string): string {
  try {
    return new URL(address).pathname
  } catch {
    return address
  }
}

const navigationPath = ({ primaryTarget }: StoryDocument) =>
  primaryTarget?.sections?.[0]?.navigationPath ?? ''

/** The story belongs to another station's site, so only the followed link tells its place on this one. */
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
