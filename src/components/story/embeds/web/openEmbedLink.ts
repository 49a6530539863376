import { showAlert } from '@/platform/alert'
import { openUrl } from '@/platform/openUrl'

const ALLOWED = /^(https?|mailto|tel):/i

/**
 * Opens a link of an embed outside the app. Ignores unusual schemes, because the embed could start any app with them.
 */
export async function openEmbedLink(url: string): Promise<void> {
  if (!ALLOWED.test(url)) return
  await openUrl(url).catch(() => showAlert('Cannot open url.', '', [{ text: 'OK' }]))
}
