import { toLocalUrl } from './localUrl'
import type { ConnectLocalServices } from './types'

/** Redirects `fetch` only. Adapters of native views and modules convert their URLs with `toNetworkUrl`. */
export const connectLocalServices: ConnectLocalServices = async () => {
  if (!process.env.EXPO_PUBLIC_LOCAL_SERVICES) return
  const send = globalThis.fetch
  globalThis.fetch = (request, init) =>
    request instanceof Request
      ? send(Object.assign(request, { url: toLocalUrl(request.url) }), init)
      : send(toLocalUrl(String(request)), init)
}
