import { useSyncExternalStore } from 'react'
import { OpenWeb } from 'react-native-openweb-sdk'
import { createEvent } from '@/lib/createEvent'
import { createQueue } from '@/lib/createQueue'
import { withTimeout } from '@/lib/withTimeout'
import { sdkListeners, startSdk } from './sdk'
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
  changed.emit()
}

/** Resolves when the conversation is closed. Rejects when it can't be shown. */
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

const CALL_TIMEOUT_MS = 10_000
const inTurn = createQueue()
/**
 * True from `logout` until the sign-out succeeds. Until then, `callSdk` retries the sign-out before each call, because
 * the next reader would otherwise comment as the previous one.
 */
let isSignOutDue = false

type Authentication = typeof OpenWeb.manager.authentication

/** The service may refuse a sign-out because nobody is signed on. That is not an error. */
const signOut = (authentication: Authentication) =>
  authentication.logout().catch(async (error: unknown) => {
    const { type } = await authentication.getUserStatus()
    if (type === 'ssoLoggedIn') throw error
  })

/** Runs SDK calls one at a time: a late response to a sign-out would otherwise end the next reader's sign-on. */
const callSdk = <Answer>(call: (sdk: Authentication) => Promise<Answer>) =>
  inTurn(async () => {
    await startSdk(spotId)
    const { authentication } = OpenWeb.manager
    if (isSignOutDue) await withTimeout(signOut(authentication), CALL_TIMEOUT_MS)
    isSignOutDue = false
    return withTimeout(call(authentication), CALL_TIMEOUT_MS)
  })

const finishSignOut = () => callSdk(async () => {})

/** The SDK starts at the first call that needs it, not in `init`. */
export const SpotIMAPI: CommentService = {
  async init(id) {
    spotId = id
  },
  async openFullConversation(conversation) {
    void startSdk(spotId)
    if (isSignOutDue) finishSignOut().catch(() => {})
    // A double tap calls this twice. Ignore the second call.
    if (!open) await show(conversation)
  },
  closeConversationView: () => open?.end(),
  startSSO: async () => ({ code_a: await callSdk((sdk) => sdk.startSSO()) }),
  async completeSSO(codeB) {
    await callSdk((sdk) => sdk.completeSSO(codeB))
  },
  async logout() {
    // Wait for earlier calls in the queue. Otherwise a sign-on that is still waiting would run after the sign-out.
    await inTurn(async () => {
      isSignOutDue = true
    })
    await finishSignOut()
  },
}

export const SpotIMEventEmitter: CommentEvents = {
  addListener(event, listener) {
    sdkListeners[event].add(listener)
    return { remove: () => sdkListeners[event].delete(listener) }
  },
}

export const useOpenConversation: UseOpenConversation = () => useSyncExternalStore(changed.listen, () => open)
