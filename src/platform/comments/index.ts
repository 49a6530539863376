import { NativeEventEmitter, NativeModules, type NativeModule } from 'react-native'
import type { CommentEvents, CommentService } from './types'

const service = () => NativeModules.SpotIMAPI as (CommentService & NativeModule) | undefined

function requireService(): CommentService {
  const native = service()
  if (!native) throw new Error('The comment service is not part of this build')
  return native
}

/** Without the native module nothing happens, and what a reader asks for fails. */
export const SpotIMAPI: CommentService = {
  init: async (spotId) => service()?.init(spotId),
  openFullConversation: async (conversation) => requireService().openFullConversation(conversation),
  closeConversationView: () => service()?.closeConversationView(),
  startSSO: async () => requireService().startSSO(),
  completeSSO: async (codeB) => requireService().completeSSO(codeB),
  logout: async () => service()?.logout(),
}

export const SpotIMEventEmitter: CommentEvents = {
  addListener(event, listener) {
    const native = service()
    return native ? new NativeEventEmitter(native).addListener(event, listener) : { remove() {} }
  },
}
