/*
 * Shares through the browser's own sheet where there is one, and otherwise through a dialog that
 * copies the link. Either way, the content is recorded in the simulator first, before the reader
 * has decided.
 */
import { showAlert } from '../alert'
import { simulator } from '../simulator.web'
import type { OpenShareSheet, ShareContent } from './types'

const isCancellation = (error: unknown) => error instanceof DOMException && error.name === 'AbortError'

async function openBrowserSheet({ url, subject, message }: ShareContent) {
  try {
    await navigator.share({ url, title: subject, text: message })
    return { isShared: true }
  } catch (error) {
    // The browser reports a closed sheet as an error, but for callers it is a normal result. Other
    // errors still reject.
    if (isCancellation(error)) return { isShared: false }
    throw error
  }
}

/** Offers to copy the link, in browsers without a share sheet. */
const offerCopy = ({ url, message }: ShareContent) =>
  new Promise<{ isShared: boolean }>((resolve, reject) =>
    showAlert('Share', `${message}\n${url}`, [
      { text: 'Cancel', style: 'cancel', onPress: () => resolve({ isShared: false }) },
      {
        text: 'Copy link',
        // Resolves only after the link has been written, so a refused clipboard rejects the whole
        // call.
        onPress: () => navigator.clipboard.writeText(url).then(() => resolve({ isShared: true }), reject),
      },
    ]),
  )

export const openShareSheet: OpenShareSheet = async (content) => {
  simulator.record('shared', content)
  return 'share' in navigator ? openBrowserSheet(content) : offerCopy(content)
}
