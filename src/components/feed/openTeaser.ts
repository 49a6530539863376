import { selectBaseSiteUrl, selectPropertyConfigId } from '@/config'
import type { Teaser } from '@/data/feeds'
import { ensureFullUrl } from '@/lib/links'
import { isNullOrWhitespace } from '@/lib/text'
import { navigate, SCREENS, type StoryParams } from '@/navigation'
import { openTeaserLink } from './openTeaserLink'

/** Stories in this section of the site open as web pages. */
export const MONEY_REGEX = /\/money\//i

/**
 * Opens the story's screen, its web page or, without a story, the link. Returns whether the story's screen was opened.
 * To keep an open story below the new one, pass `push` as `storyBackButton`.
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
