import type { Alert } from '@/data/alerts'
import { openLink } from '@/navigation'
import { logAlertClick } from './logAlertClick'

/** What a general alert opens: its own page, and the first of its other links. */
export function generalAlertLinks({ text, deepLink, alertSecondaryLinks }: Alert, clickSection?: string) {
  const { text: linkText, url: linkUrl } = alertSecondaryLinks[0] ?? {}
  return {
    linkText,
    linkUrl,
    openAlert() {
      logAlertClick({ content_name: 'General Alert', content_text: text }, clickSection)
      openLink(deepLink)
    },
    openSecondary() {
      if (!linkUrl) return
      logAlertClick(
        { content_name: 'General Alert Secondary', content_text: linkText, content_url: linkUrl },
        clickSection,
      )
      openLink(linkUrl)
    },
  }
}
