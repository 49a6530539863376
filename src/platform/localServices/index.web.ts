import { localHosts } from './localUrl'
import type { ConnectLocalServices } from './types'

/**
 * Registers the service worker and waits until it controls this page, so that it handles every request of the app. On a
 * first visit and after a hard reload, the page starts without its worker.
 */
export const connectLocalServices: ConnectLocalServices = async () => {
  const servicesUrl = process.env.EXPO_PUBLIC_LOCAL_SERVICES
  if (!servicesUrl) return

  const services = servicesUrl === 'same-origin' ? location.origin : servicesUrl
  const query = new URLSearchParams({ services, hosts: localHosts })
  const script = new URL(`/service-worker.js?${query}`, location.href).href
  const { serviceWorker } = navigator
  const isConnected = () => serviceWorker.controller?.scriptURL === script

  const connected = new Promise<void>((resolve) => {
    const check = () => {
      if (!isConnected()) return
      serviceWorker.removeEventListener('controllerchange', check)
      resolve()
    }
    serviceWorker.addEventListener('controllerchange', check)
    check()
  })
  const registration = await serviceWorker.register(script)
  // Ask this build's worker to control the page. A message would keep the worker of another build alive.
  if (!isConnected() && registration.active?.scriptURL === script) registration.active.postMessage('claim')
  return connected
}
