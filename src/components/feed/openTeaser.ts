import { selectBaseSiteUrl, selectPropertyConfigId } from '@/config'
import type { Teaser } from '@/data/feeds'
import { ensureFullUrl } from '@/lib/links'
import { isNullOrWhitespace } from '@/lib/text'
import { navigate, SCREENS, type StoryParams } from '@/navigation'
import { openTeaserLink } from './openTeaserLink'

/** Matches the URLs of stories about money, which open as web pages. */
export const MONEY_REGEX = /\/money\//i

/**
 * Opens the screen or the web page of a teaser's story. A teaser without a story opens its link. Returns whether the
 * story's screen was opened. To keep an open story below the new story, pass `push` as `openStory`.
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
