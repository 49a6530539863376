import { selectNotificationsInitialized } from '@/data/notifications'
import { store } from '@/data/store'
import { openLink } from '@/navigation'
import { appState } from '@/platform/appState'
import { incomingUrl } from '@/platform/incomingUrl'
import { homeScreenWidget } from '@/platform/widget'
import { fetchNotificationData, type OpenedNotification } from '@/services/push'

let pendingLink: OpenedNotification | null = null

/** Keeps the latest link until the app is ready, then opens it once. */
export function handlePN(opened: OpenedNotification | null, isReady: boolean): void {
  if (!isReady) {
    pendingLink = opened ?? pendingLink
    return
  }
  if (pendingLink) openLink(pendingLink.NOTIFICATION_URL)
  pendingLink = null
}

/**
 * Removes the `widget` parameter. One tap on the home-screen widget can be reported twice, with and without this
 * parameter. `openLink` ignores the second report only if both URLs are the same.
 */
const removeWidgetParameter = (url: string) =>
  url.replace(/([?&])widget=[^&#]*(&?)/, (_, before: string, after: string) => after && before)

/** Opens the link, or stores it until start-up is complete. */
export function openWhenReady(notificationUrl: string): void {
  if (selectNotificationsInitialized(store.getState())) openLink(notificationUrl)
  else handlePN(fetchNotificationData({ notificationUrl }), false)
}

/** Opens a link that the system passes to the app, such as the link of a tapped home-screen widget. */
export const openIncomingLink = (url: string): void => openWhenReady(removeWidgetParameter(url))

/** Opens the link of the first source that has one. */
async function openFirst(...sources: (() => Promise<string | null>)[]) {
  for (const getUrl of sources) {
    const url = await getUrl().catch(() => null)
    if (url) return openIncomingLink(url)
  }
}

/**
 * Opens the link that opened the app's window, and each later link until the returned function is called. Links of push
 * notifications don't arrive here, because the push service reports them.
 */
export function listenToIncomingLinks(): () => void {
  // If a tap on the widget starts the app, both sources return the same link. Open it only once.
  void openFirst(homeScreenWidget.getInitialUrl, incomingUrl.getLaunchUrl)
  const listeners = [
    incomingUrl.onUrl(openIncomingLink),
    homeScreenWidget.onTeaserTapped(openIncomingLink),
    appState.onChange((state) => {
      if (state === 'active') void openFirst(homeScreenWidget.getPendingWidgetUrl)
    }),
  ]
  return () => listeners.forEach((remove) => remove())
}
