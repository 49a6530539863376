import { NativeModules } from 'react-native'
import { OpenWeb } from 'react-native-openweb-sdk'
import { wait } from '@/lib/wait'

/**
 * The package passes the station's id to the native SDK on Android's main thread, and a sign-on that starts earlier
 * fails. This short delay is enough even if the main thread is busy, because timers are then late, too.
 */
const START_MS = 50

/** The SDK calls these listeners when the reader has to sign on, or when a sign-on has expired. */
export const sdkListeners = {
  startLoginFlow: new Set<() => Promise<void>>(),
  renewSSO: new Set<() => Promise<void>>(),
}

/** Calls all listeners, then `done`. The SDK waits for `done`, so call it even if a listener fails. */
const callListeners = (question: keyof typeof sdkListeners, done: () => void) =>
  void Promise.allSettled([...sdkListeners[question]].map((answer) => answer())).then(done)

let started: Promise<void> | undefined

/** Starts the SDK once. Its view can be shown immediately, but a sign-on must wait for the promise. */
export function startSdk(spotId: string): Promise<void> {
  if (started) return started
  // Without the native module, the first use of `OpenWeb` would crash the app.
  if (!spotId || !NativeModules.OpenWebSdkModule) throw new Error('This build has no comment service')
  const { authentication } = OpenWeb.manager
  OpenWeb.manager.setSpotId(spotId)
  authentication.onDisplayAuthenticationFlow((done) => callListeners('startLoginFlow', done))
  authentication.onRenewSSO((_, done) => callListeners('renewSSO', done))
  return (started = wait(START_MS))
}
