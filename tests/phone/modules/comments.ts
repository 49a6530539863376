import type { Engine } from '../engine'
import { quiet } from './quiet'

/** The comment service. Its page is a native view, which shows nothing here. */
export function createComments({ emit }: Engine) {
  let isSignedOn = false
  let wasAsked = false

  const module = quiet({
    startSSO: async () => 'code-a',
    completeSSO: async (code: string) => void (isSignedOn = code !== ''),
  })

  /** The reader sends a comment. Whoever may not write yet is asked to sign in, once. */
  function sendComment() {
    if (isSignedOn) return 'done'
    if (!wasAsked) emit('onDisplayAuthenticationFlow', null)
    wasAsked = true
    return 'not signed on'
  }
  return { sendComment, modules: { OpenWebSdkModule: module } }
}
