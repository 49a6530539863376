import { showAlert } from '../alert'
import { localHosts } from './localUrl'
import type { ConnectLocalServices } from './types'

/** Never resolves, so that the app doesn't start. */
function askForLocalhost() {
  const url = `http://localhost:${location.port}`
  showAlert(
    'Open the app at localhost',
    `The app needs a service worker, and browsers allow it only at localhost and over https. On another computer or a phone, forward port ${location.port} first, as the README describes.`,
    // Escape acts like the cancel button. Without one, it would leave an empty page.
    [{ text: `Open ${url}`, style: 'cancel', onPress: () => location.assign(url) }],
  )
  return new Promise<never>(() => {})
}

/**
 * Registers the service worker, which redirects the app's requests, and waits until it controls this page. On a first
 * visit and after a hard reload, the page starts without the worker.
 */
export const connectLocalServices: ConnectLocalServices = async () => {
  const servicesUrl = process.env.EXPO_PUBLIC_LOCAL_SERVICES
  if (!servicesUrl) return
  if (!isSecureContext) return askForLocalhost()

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
  // After a hard reload, the worker is active but doesn't control the page, so tell it to take control. Skip the worker
  // of another build, because a message would keep it running.
  if (!isConnected() && registration.active?.scriptURL === script) registration.active.postMessage('claim')
  return connected
}
