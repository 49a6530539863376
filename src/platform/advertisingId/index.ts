import { NativeModules } from 'react-native'
import { createEvent } from '@/lib/createEvent'
import { withTimeout } from '@/lib/withTimeout'
import { appState } from '../appState'
import { NO_ADVERTISING_ID, type AdvertisingId } from './types'

export { NO_ADVERTISING_ID }

/** Limits the wait for the id, because the first screen and each story wait for it. */
const MAX_WAIT_MS = 3000

const native = () => NativeModules.AdvertisingId as { getId(): Promise<string | null> } | undefined
const askPhone = async () => (await native()?.getId()) ?? NO_ADVERTISING_ID

const change = createEvent()
let pendingId: Promise<string> | undefined

// The id can only change in Android's settings, so read it again when the app returns to the foreground.
appState.onChange((state) => {
  if (state !== 'active') return
  pendingId = undefined
  change.emit()
})

function fetchId(): Promise<string> {
  const found = askPhone()
  const first = withTimeout(found, MAX_WAIT_MS)
  // If the request succeeds after the time limit, later calls use its id. If it fails, the next call retries.
  first.catch(async () => {
    const [{ status }] = await Promise.allSettled([found])
    if (pendingId !== first) return
    pendingId = status === 'fulfilled' ? found : undefined
    if (pendingId) change.emit()
  })
  return first
}

export const advertisingId: AdvertisingId = {
  getId: () => (pendingId ??= fetchId()),
  onChange: change.listen,
  // Android has no permission prompt for tracking.
  canAsk: async () => false,
  requestPermission: async () => {},
}
