import { simulator } from '../simulator.web'
import type { IncomingUrl } from './types'

/**
 * The page's own address is no link to the app; `?open=/news/local` on it stands for one that starts the app.
 * One that arrives later is sent: `window.platform.send('url', 'https://…')`.
 */
export const incomingUrl: IncomingUrl = {
  getLaunchUrl: async () => new URLSearchParams(location.search).get('open'),
  onUrl: (listener) => simulator.on('url', (url) => listener(String(url))),
}
