import { showAlert } from '@/platform/alert'
import { openUrl } from '@/platform/openUrl'

const ALLOWED = /^(https?|mailto|tel):/i

/** Hands an address from an embed's page to the system; such a page may not start just any app. */
export async function openEmbedLink(url: string): Promise<void> {
  if (!ALLOWED.test(url)) return
  await openUrl(url).catch(() => showAlert('Cannot open url.', '', [{ text: 'OK' }]))
}
