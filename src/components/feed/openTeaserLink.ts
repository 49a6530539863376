import { selectBaseSiteUrl } from '@/config'
import { ERRORS } from '@/lib/errors'
import { resolveSiteUrl } from '@/lib/links'
import { isNullOrWhitespace } from '@/lib/text'
import { deepLinkingController } from '@/navigation'
import { reportError } from '@/platform/crashReporter'

/** Opens what a teaser without a story leads to. */
export function openTeaserLink(url: string | null | undefined) {
  if (!url || isNullOrWhitespace(url)) return
  const address = resolveSiteUrl(url, selectBaseSiteUrl() ?? '')
  deepLinkingController(address).catch((error) => reportError(error, ERRORS.STORY_URL))
}
