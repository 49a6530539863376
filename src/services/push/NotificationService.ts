import {
  getAirshipNotificationFlag,
  getAirshipNotificationPermissionStatus,
  showAirshipNotificationPermissionPrompt,
} from './airship'

/** A link that reached the app before it could open one. */
export type NotificationData = {
  /** As received: an address or a path on the station's site. */
  notificationUrl?: string
  /** Milliseconds since the epoch. */
  timeReceived: string
}

/** The same link on its way to be opened. */
export type OpenedNotification = {
  NOTIFICATION_URL: string
  IS_FROM_NOTIFICATION: true
  /** Milliseconds since the epoch. */
  NOTIFICATION_TIME_STAMP: string
}

export const checkOsPermissions = getAirshipNotificationPermissionStatus
export const checkAirshipPushIsEnabled = getAirshipNotificationFlag
export const requestUserPermission = showAirshipNotificationPermissionPrompt

export function fetchNotificationData(
  held: Partial<NotificationData> | null | undefined,
): OpenedNotification | null {
  if (!held || Object.keys(held).length === 0) return null
  return {
    NOTIFICATION_URL: held.notificationUrl ?? '',
    IS_FROM_NOTIFICATION: true,
    NOTIFICATION_TIME_STAMP: String(Date.now()),
  }
}

type OpenNotification = (opened: OpenedNotification) => void

let openNotification: OpenNotification | undefined

export const NotificationService = {
  checkOsPermissions,
  checkAirshipPushIsEnabled,
  requestPermissions: requestUserPermission,
  setOnNotificationOpened(callback: OpenNotification) {
    openNotification = callback
  },
  onNotificationOpened: (opened: OpenedNotification) => openNotification?.(opened),
}
