import { openLink } from '@/navigation'
import { appState } from '@/platform/appState'
import { incomingUrl } from '@/platform/incomingUrl'
import { homeScreenWidget } from '@/platform/widget'

let isReady = false
let held: string | undefined

/** Opens a link that comes from outside the app. Until the app is ready the latest one is held. */
export function openOutsideLink(url: string): void {
  if (isReady) openLink(url)
  else held = url
}

/** The app is ready: the held link opens now, and later ones at once. */
export function openHeldLink(): void {
  isReady = true
  if (held) openLink(held)
  held = undefined
}

/** The phone marks the widget's links that start the app or wait for it. */
function withoutWidgetMark(url: string): string {
  if (!/[?&]widget=/.test(url)) return url
  const link = new URL(url)
  link.searchParams.delete('widget')
  return link.href
}

async function openWhenThere(...sources: (() => Promise<string | null>)[]) {
  for (const getUrl of sources) {
    const url = await getUrl().catch(() => null)
    if (url) return openOutsideLink(withoutWidgetMark(url))
  }
}

/** Listens for as long as the app runs. What a push opens comes from the push service. */
export function listenToOutsideLinks(): void {
  // A tap on the widget that starts the app is known to both.
  void openWhenThere(homeScreenWidget.getInitialUrl, incomingUrl.getLaunchUrl)
  incomingUrl.onUrl(openOutsideLink)
  homeScreenWidget.onTeaserTapped(openOutsideLink)
  appState.onChange((state) => {
    if (state === 'active') void openWhenThere(homeScreenWidget.getPendingWidgetUrl)
  })
}
