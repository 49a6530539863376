import { localAddress } from './localAddress'
import type { ConnectLocalServices } from './types'

/** Native views and modules load by themselves: their adapters lead the addresses through `networkAddress`. */
export const connectLocalServices: ConnectLocalServices = async () => {
  if (!process.env.EXPO_PUBLIC_LOCAL_SERVICES) return
  const send = globalThis.fetch
  globalThis.fetch = (request, init) =>
    request instanceof Request
      ? send(Object.assign(request, { url: localAddress(request.url) }), init)
      : send(localAddress(String(request)), init)
}
