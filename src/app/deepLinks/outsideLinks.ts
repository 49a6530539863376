import { selectNotificationsInitialized } from '@/data/notifications'
import { store } from '@/data/store'
import { openLink } from '@/navigation'
import { appState } from '@/platform/appState'
import { incomingUrl } from '@/platform/incomingUrl'
import { homeScreenWidget } from '@/platform/widget'
import { fetchNotificationData, type OpenedNotification } from '@/services/push'

let held: OpenedNotification | null = null

/** Holds the latest link until the app is ready, and then opens it, once. */
export function handlePN(opened: OpenedNotification | null, isReady: boolean): void {
  if (!isReady) {
    held = opened ?? held
    return
  }
  if (held) openLink(held.NOTIFICATION_URL)
  held = null
}

/** The phone marks only some of the widget's links; a tap that comes both ways opens once if the texts are the same. */
const withoutWidgetMark = (url: string) =>
  url.replace(/([?&])widget=[^&#]*(&?)/, (_, before: string, after: string) => after && before)

/** Opens a link as it is, as soon as the app can. */
export function openWhenReady(notificationUrl: string): void {
  if (selectNotificationsInitialized(store.getState())) openLink(notificationUrl)
  else handlePN(fetchNotificationData({ notificationUrl }), false)
}

/** Opens a link that the phone hands to the app, the widget's among them. */
export const openOutsideLink = (url: string): void => openWhenReady(withoutWidgetMark(url))

/** Opens the link of the first source that has one. */
async function openFirst(...sources: (() => Promise<string | null>)[]) {
  for (const getUrl of sources) {
    const url = await getUrl().catch(() => null)
    if (url) return openOutsideLink(url)
  }
}

/**
 * Opens the link that has opened the app's window, and each that comes until the result is called. What a push opens
 * comes from the push service.
 */
export function listenToOutsideLinks(): () => void {
  // A tap on the widget that starts the app is known to both.
  void openFirst(homeScreenWidget.getInitialUrl, incomingUrl.getLaunchUrl)
  const listeners = [
    incomingUrl.onUrl(openOutsideLink),
    homeScreenWidget.onTeaserTapped(openOutsideLink),
    appState.onChange((state) => {
      if (state === 'active') void openFirst(homeScreenWidget.getPendingWidgetUrl)
    }),
  ]
  return () => listeners.forEach((remove) => remove())
}
