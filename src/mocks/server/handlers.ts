import { demo } from '@stations/demo'
import { hosts } from '@stations/hosts'
import type { RequestHandler } from './createServer'

const { id, siteSlug } = demo.config.propertyConfig
const contentHosts = [hosts.content, hosts.contentQa]

const alerts = async () => (await import('./responses/alertResponses')).MOCK_ALERT_RESPONSE
const navigation = async () => (await import('./responses/MOCK_NAVIGATION_RESPONSE')).MOCK_NAVIGATION_RESPONSE
const notifications = async () => (await import('./responses/alertResponses')).MOCK_NOTIFICATIONS_RESPONSE
const videoStatus = async () =>
  (await import('./responses/MOCK_VIDEO_STATUS_RESPONSE')).MOCK_VIDEO_STATUS_RESPONSE
const watch = async () => (await import('./responses/MOCK_V2_WATCH_RESPONSE')).MOCK_V2_WATCH_RESPONSE

/** The search terms "noResults" and "error" open the screens for an empty search and for a failure. */
async function search(query: URLSearchParams) {
  const term = query.get('find')
  if (term === 'noResults') return { data: [] }
  if (term === 'error') return {}
  return (await import('./responses/MOCK_SEARCH_RESPONSE')).MOCK_SEARCH_RESPONSE
}

/** If the mock data can't be loaded, the request is sent to the content service. */
const orNetwork = (load: () => Promise<unknown>) => () => load().catch(() => undefined)

/** Content service requests of the demo station that the app handles itself if it was built with `DATA_SOURCE=MOCK`. */
export const handlers: RequestHandler[] = contentHosts.flatMap((host) => [
  { url: `${host}/alert/${siteSlug}`, respond: orNetwork(alerts) },
  { url: `${host}/v2/watch/${siteSlug}/`, respond: orNetwork(watch) },
  { url: `${host}/v2/watch/${siteSlug}/:section`, respond: orNetwork(watch) },
  { url: `${host}/v2/watch/${siteSlug}/:section1/:section2`, respond: orNetwork(watch) },
  { url: `${host}/videostatus/${id}`, respond: videoStatus },
  { url: `${host}/search/${siteSlug}`, respond: search },
  { url: `${host}/v2/navigation/${siteSlug}`, respond: orNetwork(navigation) },
  { url: `${host}/notifications/${siteSlug}`, respond: orNetwork(notifications) },
])

export const emptyAlertsHandlers: RequestHandler[] = contentHosts.map((host) => ({
  url: `${host}/alert/${siteSlug}`,
  respond: async () => ({ data: [], message: 'Action completed successfully.', success: true, total: 0 }),
}))
