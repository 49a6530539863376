import { useSyncExternalStore } from 'react'
import { OpenWeb } from 'react-native-openweb-sdk'
import { createEvent } from '@/lib/createEvent'
import { questions, startSdk } from './sdk'
import type {
  CommentEvents,
  CommentService,
  Conversation,
  OpenConversation,
  UseOpenConversation,
} from './types'

export { ConversationView } from './ConversationView'
export type * from './types'

let spotId = ''
let open: OpenConversation | undefined
const changed = createEvent()

function setOpen(next: OpenConversation | undefined) {
  open = next
  changed.tell()
}

/** Ends with the conversation. */
const show = (conversation: Conversation) =>
  new Promise<void>((close, fail) => {
    const own: OpenConversation = {
      conversation,
      end(error) {
        if (open === own) setOpen(undefined)
        if (error) fail(error)
        else close()
      },
    }
    setOpen(own)
  })

async function authentication() {
  await startSdk(spotId)
  return OpenWeb.manager.authentication
}

/** The SDK starts when something is first asked of it. */
export const SpotIMAPI: CommentService = {
  async init(id) {
    spotId = id
  },
  async openFullConversation(conversation) {
    void startSdk(spotId)
    // The second half of a double tap opens nothing more.
    if (!open) await show(conversation)
  },
  closeConversationView: () => open?.end(),
  startSSO: async () => ({ code_a: await (await authentication()).startSSO() }),
  async completeSSO(codeB) {
    await (await authentication()).completeSSO(codeB)
  },
  logout: async () => (await authentication()).logout(),
}

export const SpotIMEventEmitter: CommentEvents = {
  addListener(event, listener) {
    questions[event].add(listener)
    return { remove: () => questions[event].delete(listener) }
  },
}

export const useOpenConversation: UseOpenConversation = () => useSyncExternalStore(changed.listen, () => open)
