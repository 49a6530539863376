import { selectTopStoriesSectionSize } from '@/config'
import { SOURCE } from '@/data/debug'
import { getTeasers } from '@/data/feeds'
import { service as requestStory } from '@/data/story'
import { inTime } from '@/lib/inTime'
import { getFeedlistHeader, getStorySection, getStorySlug, getUrlParams } from '@/lib/links'
import { push, SCREENS } from '@/navigation'

/** "." and ".." would lead the request to another path of the service; so would an encoded slash. */
function leavesItsPath(url: string): boolean {
  const path = getUrlParams(url).replace(/[?#].*$/s, '')
  return /%2f/i.test(path) || path.split(/[/\\]/).some((segment) => /^(\.|%2e){1,2}$/i.test(segment))
}

/** Until a link has been looked up the reader sees nothing; then the next handler has its turn. */
const LONGEST_LOOK_UP_MS = 5000

/** Opens the path as a list of stories, if the content service has any for it. */
export async function handleFeedlist(
  url: string,
  baseUrl: string,
  siteSlug: string,
  associatedDomain: string,
): Promise<boolean> {
  if (leavesItsPath(url)) return false
  const path = getUrlParams(url)
  try {
    const [first] = await inTime(
      getTeasers({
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
      }),
      LONGEST_LOOK_UP_MS,
    )
    if (!first) return false
    const title = first.sectionTitle || getFeedlistHeader(url)
    push(SCREENS.EXPLORE_FEED_LIST, { sectionInfo: { url: path, name: title, displayName: title } })
    return true
  } catch {
    return false
  }
}

/** Opens the story behind the link, if it is published. */
export async function handleStory(url: string, siteBase: string, contentBase: string): Promise<boolean> {
  const slug = getStorySlug(url)
  if (!slug || leavesItsPath(url)) return false
  try {
    const section = getStorySection(url)
    const story = await inTime(
      requestStory(contentBase, slug, SOURCE.NETWORK, siteBase, section),
      LONGEST_LOOK_UP_MS,
    )
    if (story.status !== 'published') return false
    push(SCREENS.STORY, {
      uuid: story.uuid,
      storyPosition: 0,
      url,
      sectionConfig: { title: story.title, section: story.section || section, path: section },
    })
    return true
  } catch {
    return false
  }
}
