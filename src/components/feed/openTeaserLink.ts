import { selectBaseSiteUrl } from '@/config'
import { ERRORS } from '@/lib/errors'
import { ensureFullUrl } from '@/lib/links'
import { isNullOrWhitespace } from '@/lib/text'
import { openLink } from '@/navigation'

/** Opens the link of a teaser that has no story. Ignores an empty link. */
export function openTeaserLink(url: string | null | undefined) {
  if (!url || isNullOrWhitespace(url)) return
  openLink(ensureFullUrl(url, selectBaseSiteUrl() ?? ''), ERRORS.STORY_URL)
}
