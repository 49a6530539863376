import { ensureFullUrl } from '@/lib/links'
import { NotificationService, type OpenedNotification } from './NotificationService'

let held: OpenedNotification | null = null

/**
 * Holds the latest link until the app is ready, and then opens it once. Links that come later
 * do not pass here.
 */
export function handlePN(opened: OpenedNotification | null | undefined, isReady: boolean): void {
  if (!isReady) {
    if (opened) held = opened
    return
  }
  const waiting = held
  held = null
  if (waiting) NotificationService.onNotificationOpened(waiting)
}

/** From now on `openLink` gets the full address of each notification that was held. */
export async function onNotificationOpened(
  baseSiteUrl: string,
  openLink: (link: string) => unknown,
): Promise<void> {
  NotificationService.setOnNotificationOpened(({ NOTIFICATION_URL }) => {
    openLink(ensureFullUrl(NOTIFICATION_URL, baseSiteUrl))
  })
}
