import { selectAuth0CallbackUrl } from '@/config'
import { push, SCREENS } from '@/navigation'

type MergeEnd = {
  /** The reader has joined the two accounts. */
  onLinked(): void
  /** The reader keeps to the older account, or has left the page without an answer. */
  onRefused(): void
}

/** Shows the page that asks whether the new sign-in belongs to an older account. */
export function openMergePage(uri: string, { onLinked, onRefused }: MergeEnd) {
  let isSettled = false
  push(SCREENS.WEB_VIEW, {
    uri,
    closeOnRedirect: true,
    // Any other address that closes the page is no answer.
    onRedirectIntercepted(url, { status }) {
      const callbackUri = selectAuth0CallbackUrl()
      if (!callbackUri || !url.startsWith(callbackUri)) return
      isSettled = true
      if (status === 'use_existing') onRefused()
      else onLinked()
    },
    onDismiss() {
      if (!isSettled) onRefused()
    },
  })
}
