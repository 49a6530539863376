import { selectBaseSiteUrl, selectPropertyConfigId } from '@/config'
import type { Teaser } from '@/data/feeds'
import { ensureFullUrl } from '@/lib/links'
import { isNullOrWhitespace } from '@/lib/text'
import { navigate, SCREENS, type StoryParams } from '@/navigation'
import { openTeaserLink } from './openTeaserLink'

/** Stories of this part of the site are shown as web pages. */
export const MONEY_REGEX = /\/money\//i

/**
 * Opens a story's screen, its web page or, without a story, the link. Tells whether it was the screen. From one
 * story to the next, `push` keeps the first below.
 */
export function openTeaser(
  { storyUuid, url }: Pick<Teaser, 'storyUuid' | 'url'>,
  params: Pick<StoryParams, 'sectionConfig' | 'storyPosition'>,
  openStory: typeof navigate = navigate,
): boolean {
  if (!storyUuid || isNullOrWhitespace(storyUuid)) {
    openTeaserLink(url)
    return false
  }
  if (MONEY_REGEX.test(url)) {
    const uri = ensureFullUrl(url, selectBaseSiteUrl() ?? '')
    navigate(SCREENS.WEB_VIEW, { uri, station: selectPropertyConfigId() })
    return false
  }
  openStory(SCREENS.STORY, { uuid: storyUuid, url, ...params })
  return true
}
