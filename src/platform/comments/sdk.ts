import { NativeModules } from 'react-native'
import { OpenWeb } from 'react-native-openweb-sdk'
import { wait } from '@/lib/wait'

/**
 * The package hands the station's id on in the phone's main thread; until then a sign-on fails. Timers come with the
 * frames of that thread: when it is busy, this one is late, too.
 */
const START_MS = 50

/** Who answers what the SDK asks of the app. */
export const questions = {
  startLoginFlow: new Set<() => Promise<void>>(),
  renewSSO: new Set<() => Promise<void>>(),
}

/** The SDK waits for `done`, so it is called however the answers end. */
const ask = (question: keyof typeof questions, done: () => void) =>
  void Promise.allSettled([...questions[question]].map((answer) => answer())).then(done)

let started: Promise<void> | undefined

/** The SDK's view can be shown at once, a sign-on waits for the result. */
export function startSdk(spotId: string): Promise<void> {
  if (started) return started
  // A phone runs the package's code at its first use, which ends the app if the native side is missing.
  if (!spotId || !NativeModules.OpenWebSdkModule) throw new Error('This build has no comment service')
  const { authentication } = OpenWeb.manager
  OpenWeb.manager.setSpotId(spotId)
  authentication.onDisplayAuthenticationFlow((done) => ask('startLoginFlow', done))
  authentication.onRenewSSO((_, done) => ask('renewSSO', done))
  return (started = wait(START_MS))
}
