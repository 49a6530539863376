import { toLocalUrl } from './localUrl'
import type { ConnectLocalServices } from './types'

/**
 * Redirects requests of `fetch` to the local services. Native views and modules don't use `fetch`, so their adapters
 * convert the URLs with `toNetworkUrl`.
 */
export const connectLocalServices: ConnectLocalServices = async () => {
  if (!process.env.EXPO_PUBLIC_LOCAL_SERVICES) return
  const send = globalThis.fetch
  globalThis.fetch = (request, init) =>
    request instanceof Request
      ? send(Object.assign(request, { url: toLocalUrl(request.url) }), init)
      : send(toLocalUrl(String(request)), init)
}
