/*
 * Turns an alert into its first secondary link and two press handlers, each of which logs the
 * click before it opens its link.
 */
import type { Alert } from '@/data/alerts'
import { openLink } from '@/navigation'
import { logAlertClick } from './logAlertClick'

/** What a general alert opens: its own page, and the first of its other links. */
export function generalAlertLinks({ text, deepLink, alertSecondaryLinks }: Alert, clickSection?: string) {
  // An alert without secondary links falls back to an empty object, so both values are undefined
  // instead of the destructuring failing.
  const { text: secondaryLinkText, url: secondaryLinkUrl } = alertSecondaryLinks[0] ?? {}
  return {
    secondaryLinkText,
    secondaryLinkUrl,
    handleAlertPress() {
      logAlertClick({ content_name: 'General Alert', content_text: text }, clickSection)
      openLink(deepLink)
    },
    // The press does nothing without a URL, so no click is logged either.
    handleSecondaryLinkPress() {
      if (!secondaryLinkUrl) return
      logAlertClick(
        {
          content_name: 'General Alert Secondary',
          content_text: secondaryLinkText,
          content_url: secondaryLinkUrl,
        },
        clickSection,
      )
      openLink(secondaryLinkUrl)
    },
  }
}
