/*
 * Sends a pressed search result to one of three places: the teaser link opener, the in-app web
 * view or the native story screen.
 */
import { openTeaserLink } from '@/components/feed/openTeaserLink'
import { MONEY_REGEX } from '@/components/feed/useOpenTeaser'
import { selectBaseSiteUrl, selectPropertyConfigId } from '@/config'
import type { Teaser } from '@/data/feeds'
import { resolveSiteUrl } from '@/lib/links'
import { isNullOrWhitespace } from '@/lib/text'
import { navigate, SCREENS } from '@/navigation'

/** Opens the found story, which stands at this position of the list. */
export function openResult({ storyUuid, url }: Pick<Teaser, 'storyUuid' | 'url'>, storyPosition: number) {
  if (!storyUuid || isNullOrWhitespace(storyUuid)) {
    openTeaserLink(url)
  } else if (MONEY_REGEX.test(url)) {
    // The URL is resolved against the station's site before the web view gets it, while the story
    // screen below receives it unchanged.
    const uri = resolveSiteUrl(url, selectBaseSiteUrl() ?? '')
    navigate(SCREENS.WEB_VIEW, { uri, station: selectPropertyConfigId() })
  } else {
    navigate(SCREENS.STORY, { uuid: storyUuid, url, storyPosition })
  }
}
