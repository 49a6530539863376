import { selectStationTopic } from '@/config'
import { stored } from '../stored'
import { getOLVSetting } from './getOLVSetting'
import { OLV_KEY_MAP } from './previousAppKeys'

/**
 * Carries a yes to push notifications in the station's previous app over to this one, unless the reader
 * has said yes here too. `subscribe` puts the given subscriptions in the place of the stored ones.
 */
export async function upgradePushNotifications(
  subscribe: (subscriptions: Record<string, boolean>) => Promise<unknown>,
): Promise<void> {
  const topic = selectStationTopic()
  const previous = OLV_KEY_MAP[stored.PUSH_NOTIFICATIONS_ENABLED.key]
  if ((await stored.PUSH_NOTIFICATIONS_ENABLED.get()) || !topic || !previous?.android) return
  if ((await getOLVSetting(previous.android, previous.dataType)) === true) await subscribe({ [topic]: true })
}
