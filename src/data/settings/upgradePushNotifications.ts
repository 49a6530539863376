import { selectStationTopic } from '@/config'
import { LocalStorageWrapper } from '@/platform/keyValueStore'
import { LocalStorageKeys } from './constants'
import { getOLVSetting } from './getOLVSetting'
import { OLV_KEY_MAP } from './previousAppKeys'

const { PUSH_NOTIFICATIONS_ENABLED } = LocalStorageKeys

/**
 * Carries a yes to push notifications in the station's previous app over to this one, unless the reader
 * has said yes here too. `subscribe` puts the given subscriptions in the place of the stored ones.
 */
export async function upgradePushNotifications(
  subscribe: (subscriptions: Record<string, boolean>) => Promise<unknown>,
): Promise<void> {
  const topic = selectStationTopic()
  const previous = OLV_KEY_MAP[PUSH_NOTIFICATIONS_ENABLED]
  if ((await LocalStorageWrapper.get(PUSH_NOTIFICATIONS_ENABLED)) || !topic || !previous?.android) return
  if ((await getOLVSetting(previous.android, previous.dataType)) === true) await subscribe({ [topic]: true })
}
