import { showAlert } from '@/platform/alert'
import { openUrl } from '@/platform/openUrl'

const ALLOWED = /^(https?|mailto|tel):/i

/**
 * Opens a link from an embed's page outside the app, if its scheme is allowed. Otherwise the page could start any app.
 */
export async function openEmbedLink(url: string): Promise<void> {
  if (!ALLOWED.test(url)) return
  await openUrl(url).catch(() => showAlert('Cannot open url.', '', [{ text: 'OK' }]))
}
