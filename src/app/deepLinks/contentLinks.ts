import { selectTopStoriesSectionSize } from '@/config'
import { SOURCE } from '@/data/debug'
import { getTeasers } from '@/data/feeds'
import { service as requestStory } from '@/data/story'
import { getFeedlistHeader, getStorySection, getStorySlug, getUrlParams } from '@/lib/links'
import { SCREENS, type Destination } from '@/navigation'

/**
 * Whether the path contains ".", ".." or an encoded slash. A request with such a path could reach another path of the
 * content service.
 */
function hasUnsafePath(url: string): boolean {
  const path = getUrlParams(url).replace(/[?#].*$/s, '')
  return /%2f/i.test(path) || path.split(/[/\\]/).some((segment) => /^(\.|%2e){1,2}$/i.test(segment))
}

/** Returns the route of a story list, if the content service has stories for the path. */
async function handleFeedlist(
  url: string,
  baseUrl: string,
  siteSlug: string,
  associatedDomain: string,
): Promise<Destination | undefined> {
  const path = getUrlParams(url)
  try {
    const [first] = await getTeasers({
      path,
      section: '',
      source: SOURCE.NETWORK,
      offset: 0,
      limit: 1,
      isInit: true,
      isRefreshing: false,
      baseUrl,
      siteSlug,
      associatedDomain,
      size: selectTopStoriesSectionSize(),
      titleFallback: '',
    })
    if (!first) return undefined
    const title = first.sectionTitle || getFeedlistHeader(url)
    return [SCREENS.EXPLORE_FEED_LIST, { sectionInfo: { url: path, name: title, displayName: title } }]
  } catch {
    return undefined
  }
}

/** Returns the route of the story that the link leads to, if the story is published. */
async function handleStory(
  url: string,
  siteBase: string,
  contentBase: string,
): Promise<Destination | undefined> {
  const slug = getStorySlug(url)
  if (!slug) return undefined
  try {
    const story = await requestStory(contentBase, slug, SOURCE.NETWORK, siteBase, getStorySection(url))
    if (story.status !== 'published') return undefined
    return [SCREENS.STORY, { uuid: story.uuid, storyPosition: 0, url }]
  } catch {
    return undefined
  }
}

type ContentContext = { siteBase: string; contentBase: string; siteSlug: string; associatedDomain: string }

/**
 * Finds the story list or story that a link leads to. Undefined if the content service has none or does not respond.
 */
export async function findContent(
  url: string,
  { siteBase, contentBase, siteSlug, associatedDomain }: ContentContext,
): Promise<Destination | undefined> {
  if (hasUnsafePath(url)) return undefined
  // Request both at the same time, but don't wait for the story if there is a story list.
  const story = handleStory(url, siteBase, contentBase)
  return (await handleFeedlist(url, contentBase, siteSlug, associatedDomain)) ?? story
}
