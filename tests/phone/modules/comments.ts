import type { Engine } from '../engine'
import { stubModule } from './stubModule'

/** Simulates the comment service's SDK. Its page is a native view, which stays empty here. */
export function createComments({ emit }: Engine) {
  let isSignedOn = false
  let wasAsked = false

  const module = stubModule({
    startSSO: async () => 'code-a',
    completeSSO: async (code: string) => void (isSignedOn = code !== ''),
  })

  /** Simulates a reader who sends a comment. Without a sign-in, the SDK asks the app for one, but only once. */
  function sendComment() {
    if (isSignedOn) return 'done'
    if (!wasAsked) emit('onDisplayAuthenticationFlow', null)
    wasAsked = true
    return 'not signed on'
  }
  return { sendComment, modules: { OpenWebSdkModule: module } }
}
