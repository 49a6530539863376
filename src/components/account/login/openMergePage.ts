import { selectAuth0CallbackUrl } from '@/config'
import { push, SCREENS } from '@/navigation'

type MergeCallbacks = {
  /** The reader has merged the two accounts. */
  onLinked(): void
  /** The reader prefers the existing account, or has left the page without a decision. */
  onDeclined(): void
}

/** Opens the page that asks whether to merge the new account with the reader's existing account. */
export function openMergePage(uri: string, { onLinked, onDeclined }: MergeCallbacks) {
  let isSettled = false
  push(SCREENS.WEB_VIEW, {
    uri,
    closeOnRedirect: true,
    // A redirect to any other site closes the page, but only the callback URL means that the reader has decided.
    onRedirectIntercepted(url, { status }) {
      const callbackUri = selectAuth0CallbackUrl()
      if (!callbackUri || !url.startsWith(callbackUri)) return
      isSettled = true
      if (status === 'use_existing') onDeclined()
      else onLinked()
    },
    onDismiss() {
      if (!isSettled) onDeclined()
    },
  })
}
