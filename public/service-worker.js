/**
 * Redirects the page's requests for outside services to the local services. The worker's own URL contains their server
 * and the hosts to redirect: "/service-worker.js?services=http://localhost:4300&hosts=.*[.]example".
 */
const settings = new URL(self.location).searchParams
const services = settings.get('services')
const hosts = new RegExp(`^(?:${settings.get('hosts')})$`)

self.addEventListener('install', () => self.skipWaiting())
self.addEventListener('activate', (event) => event.waitUntil(self.clients.claim()))

// After a hard reload, a page starts without its worker and sends this message to get the worker back.
self.addEventListener('message', (event) => {
  if (event.data === 'claim') event.waitUntil(self.clients.claim())
})

self.addEventListener('fetch', (event) => {
  const url = new URL(event.request.url)
  if (hosts.test(url.hostname)) event.respondWith(fetchFromLocalServices(event.request, url))
})

async function fetchFromLocalServices(request, url) {
  const hasBody = request.method !== 'GET' && request.method !== 'HEAD'
  return fetch(`${services}/services/${url.hostname}${url.pathname}${url.search}`, {
    method: request.method,
    headers: request.headers,
    body: hasBody ? await request.arrayBuffer() : undefined,
    signal: request.signal,
    // The browser's cache delays a request until an identical earlier request has its response, which would block a
    // retry. So only files use the cache, except playlists, which change, and videos and recordings, which a reader may
    // have to retry.
    cache: /\.(?!(?:m3u8|mp[34])$)\w+$/.test(url.pathname) ? 'default' : 'no-store',
  })
}
