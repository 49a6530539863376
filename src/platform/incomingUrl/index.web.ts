import { simulator } from '../simulator.web'
import type { IncomingUrl } from './types'

/**
 * The page's own URL is not a link to the app. To simulate a link that starts the app, add `?open=/news/local` to the
 * URL. To simulate a later link, call `window.platform.send('url', 'https://…')`.
 */
export const incomingUrl: IncomingUrl = {
  getLaunchUrl: async () => new URLSearchParams(location.search).get('open'),
  onUrl: (listener) => simulator.on('url', (url) => listener(String(url))),
}
