import { NativeModules } from 'react-native'
import { inTime } from '@/lib/inTime'
import { appState } from '../appState'
import { NO_ADVERTISING_ID, type AdvertisingId } from './types'

export { NO_ADVERTISING_ID }

/** The first screen and each story wait for it. */
const LONGEST_WAIT_MS = 3000

const native = () => NativeModules.AdvertisingId as { getId(): Promise<string | null> } | undefined
const ask = async () => (await native()?.getId()) ?? NO_ADVERTISING_ID

let answer: Promise<string> | undefined

// The reader can only change it in the phone's settings.
appState.onChange((state) => {
  if (state === 'background') answer = undefined
})

export const advertisingId: AdvertisingId = {
  getId: () => (answer ??= inTime(ask(), LONGEST_WAIT_MS)),
  // Android never asks the reader.
  canAsk: async () => false,
  requestPermission: async () => {},
}
