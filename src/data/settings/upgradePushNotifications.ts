import { selectStationTopic } from '@/config'
import { setNotificationSettings } from '../notifications'
import type { AppDispatch } from '../store'
import { stored } from '../stored'
import { getOLVSetting } from './getOLVSetting'
import { OLV_KEY_MAP } from './previousAppKeys'

/**
 * If the reader had allowed push notifications in the station's previous app, subscribes to them here too. Does nothing
 * if the reader has already allowed them in this app.
 */
export async function upgradePushNotifications(dispatch: AppDispatch): Promise<void> {
  const topic = selectStationTopic()
  const previous = OLV_KEY_MAP[stored.PUSH_NOTIFICATIONS_ENABLED.key]
  if ((await stored.PUSH_NOTIFICATIONS_ENABLED.get()) || !topic || !previous?.android) return
  if ((await getOLVSetting(previous.android, previous.dataType)) === true)
    await dispatch(setNotificationSettings({ subscriptions: { [topic]: true } }))
}
