import type { Alert } from '@/data/alerts'
import { openLink } from '@/navigation'
import { logAlertClick } from './logAlertClick'

/** Returns a general alert's first secondary link, and press handlers for this link and the alert's own link. */
export function getGeneralAlertLinks({ text, deepLink, alertSecondaryLinks }: Alert, clickSection?: string) {
  const { text: secondaryLinkText, url: secondaryLinkUrl } = alertSecondaryLinks[0] ?? {}
  return {
    secondaryLinkText,
    secondaryLinkUrl,
    handleAlertPress() {
      logAlertClick({ content_name: 'General Alert', content_text: text }, clickSection)
      openLink(deepLink)
    },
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
