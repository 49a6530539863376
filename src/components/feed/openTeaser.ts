import { selectBaseSiteUrl, selectPropertyConfigId } from '@/config'
import type { Teaser } from '@/data/feeds'
import { ensureFullUrl } from '@/lib/links'
import { isNullOrWhitespace } from '@/lib/text'
import { navigate, SCREENS, type StoryParams } from '@/navigation'
import { openTeaserLink } from './openTeaserLink'

/** Matches the URLs of stories about money, which open as web pages. */
export const MONEY_REGEX = /\/money\//i

/**
 * Opens the story of a teaser, or the teaser's link if there is no story. Returns whether the story screen was opened,
 * because some stories open as web pages. To keep an open story below the new story, pass `push` as `openStory`.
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
