/**
 * Sends the page's requests for outside services to the local ones. Its own address tells where they are:
 * "/service-worker.js?services=http://localhost:4300"; without it they are at the page's origin.
 */
const services = new URL(self.location).searchParams.get('services') ?? self.location.origin

/** Their scripts draw the social posts of stories. */
const embeddingSites = [
  'connect.facebook.net',
  'platform.twitter.com',
  'www.instagram.com',
  'www.youtube.com',
  'embed.tagboard.com',
  'panels.tagboard.com',
]

const isOutsideService = (host) =>
  host.endsWith('.example') ||
  host === 'example.com' ||
  host.endsWith('.example.com') ||
  embeddingSites.includes(host)

self.addEventListener('install', () => self.skipWaiting())
self.addEventListener('activate', (event) => event.waitUntil(self.clients.claim()))

// A page loaded past the worker (a hard reload) asks to be taken in again.
self.addEventListener('message', (event) => {
  if (event.data === 'claim') event.waitUntil(self.clients.claim())
})

self.addEventListener('fetch', (event) => {
  const url = new URL(event.request.url)
  if (isOutsideService(url.hostname)) event.respondWith(askLocally(event.request, url))
})

async function askLocally(request, url) {
  const hasBody = request.method !== 'GET' && request.method !== 'HEAD'
  return fetch(`${services}/services/${url.hostname}${url.pathname}${url.search}`, {
    method: request.method,
    headers: request.headers,
    body: hasBody ? await request.arrayBuffer() : undefined,
    signal: request.signal,
    // The cache makes a request wait while the same one is unanswered. Only files are worth keeping; a playlist
    // changes.
    cache: /\.(?!m3u8$)\w+$/.test(url.pathname) ? 'default' : 'no-store',
  })
}
