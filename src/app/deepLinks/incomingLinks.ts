import { retryEvents } from '@/data/connection/retryEvents'
import { selectNotificationsInitialized } from '@/data/notifications'
import { store } from '@/data/store'
import { followLink, getVisibleScreen, rememberScreensAboveTabs } from '@/navigation'
import { appState } from '@/platform/appState'
import { longAbsence } from '@/platform/appState/longAbsence'
import { incomingUrl } from '@/platform/incomingUrl'
import { homeScreenWidget } from '@/platform/widget'
import { fetchNotificationData, type OpenedNotification } from '@/services/push'

/** Closes the screens, such as stories, that covered the tabs when the reader last left the app. */
let closeLeftScreens = () => {}

/**
 * Opens a link. If the link brings the reader back after a long absence, the screens that were open before close.
 * Otherwise, the stories of many notifications would pile up.
 */
async function open(url: string) {
  const isReturn = longAbsence.isEnding()
  const { key } = getVisibleScreen()
  await followLink(url)
  // Without a network, the reader may want to go back to a story that has already loaded.
  if (isReturn && getVisibleScreen().key !== key && retryEvents.isConnected()) closeLeftScreens()
}

let pendingLink: OpenedNotification | null = null

/** Keeps the latest link until the app is ready, then opens it once. */
export function handlePN(opened: OpenedNotification | null, isReady: boolean): void {
  if (!isReady) {
    pendingLink = opened ?? pendingLink
    return
  }
  if (pendingLink) void open(pendingLink.NOTIFICATION_URL)
  pendingLink = null
}

/**
 * Removes the `widget` parameter. One tap on the home-screen widget can be reported twice, with and without this
 * parameter. `followLink` ignores the second report only if both URLs are the same.
 */
const removeWidgetParameter = (url: string) =>
  url.replace(/([?&])widget=[^&#]*(&?)/, (_, before: string, after: string) => after && before)

/** Opens the link, or stores it until start-up is complete. */
export function openWhenReady(notificationUrl: string): void {
  if (selectNotificationsInitialized(store.getState())) void open(notificationUrl)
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
      else closeLeftScreens = rememberScreensAboveTabs()
    }),
  ]
  return () => listeners.forEach((remove) => remove())
}
