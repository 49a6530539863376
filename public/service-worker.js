/**
 * Sends the page's requests for outside services to the local ones. Its own address tells where they are, and for
 * which hosts they answer: "/service-worker.js?services=http://localhost:4300&hosts=.*[.]example".
 */
const settings = new URL(self.location).searchParams
const services = settings.get('services')
const hosts = new RegExp(`^(?:${settings.get('hosts')})$`)

self.addEventListener('install', () => self.skipWaiting())
self.addEventListener('activate', (event) => event.waitUntil(self.clients.claim()))

// A page loaded past the worker (a hard reload) asks to be taken in again.
self.addEventListener('message', (event) => {
  if (event.data === 'claim') event.waitUntil(self.clients.claim())
})

self.addEventListener('fetch', (event) => {
  const url = new URL(event.request.url)
  if (hosts.test(url.hostname)) event.respondWith(askLocally(event.request, url))
})

async function askLocally(request, url) {
  const hasBody = request.method !== 'GET' && request.method !== 'HEAD'
  return fetch(`${services}/services/${url.hostname}${url.pathname}${url.search}`, {
    method: request.method,
    headers: request.headers,
    body: hasBody ? await request.arrayBuffer() : undefined,
    signal: request.signal,
    // The cache makes a request wait while the same one is unanswered. Only files are worth keeping, but
    // not a playlist, which changes, nor a film or recording, which a reader may have to try again.
    cache: /\.(?!(?:m3u8|mp[34])$)\w+$/.test(url.pathname) ? 'default' : 'no-store',
  })
}
