/*
 * Groups three permission functions of the Airship module under other names, without adding
 * behaviour of its own.
 */
import {
  getAirshipNotificationFlag,
  getAirshipNotificationPermissionStatus,
  showAirshipNotificationPermissionPrompt,
} from './airship'

export const NotificationService = {
  checkOsPermissions: getAirshipNotificationPermissionStatus,
  checkAirshipPushIsEnabled: getAirshipNotificationFlag,
  requestPermissions: showAirshipNotificationPermissionPrompt,
}
