import { simulator } from '../simulator.web'
import { openConversationDialog } from './ConversationDialog.web'
import type { CommentEvents, CommentService, ConversationViewProps, UseOpenConversation } from './types'

export type * from './types'

const written = new Map<string, string[]>()
let dialog: HTMLDialogElement | undefined
let isSignedOn = false

const record = (call: string, details?: unknown) => simulator.record('comments', { call, details })

/** Shows a dialog in place of the service's own view. Comments written in the dialog are kept until a reload. */
export const SpotIMAPI: CommentService = {
  async init(spotId) {
    record('init', spotId)
  },
  openFullConversation(conversation) {
    record('openFullConversation', conversation)
    const comments = written.get(conversation.postId) ?? []
    written.set(conversation.postId, comments)
    dialog?.close()
    const opened = openConversationDialog({
      conversation,
      comments,
      mayWrite: () => isSignedOn,
      onLoginRequested: () => simulator.send('startLoginFlow'),
    })
    dialog = opened
    return new Promise((resolve) => opened.addEventListener('close', () => resolve()))
  },
  closeConversationView() {
    record('closeConversationView')
    dialog?.close()
    dialog = undefined
  },
  async startSSO() {
    record('startSSO')
    return { code_a: crypto.randomUUID() }
  },
  async completeSSO(codeB) {
    if (!codeB) throw new Error('The sign-on has no second code')
    record('completeSSO')
    isSignedOn = true
  },
  async logout() {
    record('logout')
    isSignedOn = false
  },
}

export const SpotIMEventEmitter: CommentEvents = {
  addListener: (event, listener) => ({ remove: simulator.on(event, listener) }),
}

/** `openConversationDialog` adds its dialog to the web page itself, so the app has no conversation to render. */
export const useOpenConversation: UseOpenConversation = () => undefined
export const ConversationView = (_: ConversationViewProps) => null
