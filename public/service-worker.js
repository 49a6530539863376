/**
 * Redirects the app's requests for outside services to the local services. The query of the worker's own URL contains
 * the origin of the local services, and a regular expression for the hosts to redirect:
 * "/service-worker.js?services=http://localhost:4300&hosts=.*[.]example".
 */
const settings = new URL(self.location).searchParams
const services = settings.get('services')
const hosts = new RegExp(`^(?:${settings.get('hosts')})$`)

self.addEventListener('install', () => self.skipWaiting())
self.addEventListener('activate', (event) => event.waitUntil(self.clients.claim()))

// After a hard reload, the browser bypasses this worker. The page then sends "claim" to use the worker again.
self.addEventListener('message', (event) => {
  if (event.data === 'claim') event.waitUntil(self.clients.claim())
})

self.addEventListener('fetch', (event) => {
  const url = new URL(event.request.url)
  if (hosts.test(url.hostname)) event.respondWith(fetchFromLocalServices(event.request, url))
})

async function fetchFromLocalServices(request, url) {
  const original = request.clone()
  const hasBody = request.method !== 'GET' && request.method !== 'HEAD'
  const response = await fetch(`${services}/services/${url.hostname}${url.pathname}${url.search}`, {
    method: request.method,
    headers: request.headers,
    body: hasBody ? await request.arrayBuffer() : undefined,
    signal: request.signal,
    // Only static files use the browser's cache. For service requests, videos and audio files, the cache would delay a
    // retry until the first request ends. Playlists (m3u8) change, so they must not be cached.
    cache: /\.(?!(?:m3u8|mp[34])$)\w+$/.test(url.pathname) ? 'default' : 'no-store',
  })
  if (response.headers.get('access-control-allow-origin') === '*') return response

  // The local services always allow any origin. This response comes from another project that now uses their URL, such
  // as http://localhost:8081, so don't redirect its requests.
  await self.registration.unregister()
  return fetch(original)
}
