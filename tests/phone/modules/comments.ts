import type { Engine } from '../engine'
import { stubModule } from './stubModule'

/** Simulates the comment service's SDK. The SDK's native view for the comments stays empty here. */
export function createComments({ emit }: Engine) {
  let isSignedOn = false
  let wasAsked = false

  const module = stubModule({
    startSSO: async () => 'code-a',
    completeSSO: async (code: string) => void (isSignedOn = code !== ''),
  })

  /**
   * Simulates a reader who sends a comment. If nobody is signed in, the SDK asks the app to open the sign-in, but only
   * once.
   */
  function sendComment() {
    if (isSignedOn) return 'done'
    if (!wasAsked) emit('onDisplayAuthenticationFlow', null)
    wasAsked = true
    return 'not signed on'
  }
  return { sendComment, modules: { OpenWebSdkModule: module } }
}
