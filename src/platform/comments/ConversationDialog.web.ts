import { hosts } from '@stations/hosts'
import { openDialog } from '../openDialog.web'
import type { Conversation } from './types'

const STYLE = `
  dialog.comments { border: 0; padding: 0; margin: auto 0 0; width: 100%; max-width: 100%; height: 85dvh;
    border-radius: 16px 16px 0 0; font: 16px/1.45 system-ui, sans-serif; color-scheme: light dark;
    background: Canvas; color: CanvasText; }
  dialog.comments::backdrop { background: rgba(0, 0, 0, 0.45); }
  dialog.comments > div { display: flex; flex-direction: column; gap: 16px; height: 100%; padding: 20px;
    box-sizing: border-box; }
  dialog.comments header { display: flex; gap: 12px; align-items: start; justify-content: space-between; }
  dialog.comments h1 { font-size: 18px; margin: 0; }
  dialog.comments p, dialog.comments ul { margin: 0; }
  dialog.comments ul { flex: 1; overflow-y: auto; padding: 0; list-style: none; }
  dialog.comments li { padding: 12px 0; border-bottom: 1px solid color-mix(in srgb, CanvasText 15%, Canvas); }
  dialog.comments form { display: flex; gap: 8px; }
  dialog.comments input { flex: 1; min-width: 0; font: inherit; padding: 10px 12px; border-radius: 8px;
    border: 1px solid GrayText; background: Field; color: FieldText; }
  dialog.comments button { font: inherit; font-weight: 600; border: 0; background: none; color: LinkText;
    padding: 10px; cursor: pointer; }
`

type Options = {
  conversation: Conversation
  /** Comments that the reader has written since the page was loaded. */
  comments: string[]
  /** Whether the reader is signed on and may write comments. */
  mayWrite(): boolean
  onLoginRequested(): void
}

function create<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, text = '', ...children: Node[]) {
  const element = document.createElement(tag)
  element.textContent = text
  element.append(...children)
  return element
}

/** Sends a comment to the local services, which then include it in the story's number of comments. */
const send = (body: string, { postId }: Conversation) =>
  fetch(`${hosts.commentsApi}/posts/${postId}`, { method: 'POST', body })

/**
 * Unsent comments by `postId`. They outlive the dialog, because it closes while the reader chooses a screen name and
 * accepts the terms.
 */
const drafts = new Map<string, string>()

/** Opens a dialog that replaces the comment service's own view. */
export function openConversationDialog({ conversation, comments, mayWrite, onLoginRequested }: Options) {
  const list = create('ul', '', ...comments.map((comment) => create('li', comment)))
  const close = Object.assign(create('button', 'Close'), { type: 'button', onclick: () => dialog.close() })
  const input = Object.assign(create('input'), {
    placeholder: 'What do you think?',
    ariaLabel: 'Your comment',
    value: drafts.get(conversation.postId) ?? '',
  })
  const form = create('form', '', input, Object.assign(create('button', 'Send'), { type: 'submit' }))
  const header = create('header', '', create('h1', `Comments on “${conversation.title}”`), close)
  const note = create('p', 'This page stands in for the comment service. It shows only your own comments.')
  const page = create('div', '', header, note, list)
  if (!conversation.isReadOnly) page.append(form)
  const dialog = create('dialog', '', create('style', STYLE), page)
  dialog.className = 'comments'
  input.oninput = () => drafts.set(conversation.postId, input.value)
  form.onsubmit = async (event) => {
    event.preventDefault()
    if (!mayWrite()) return onLoginRequested()
    const comment = input.value.trim()
    if (!comment) return
    const { ok } = await send(comment, conversation)
    if (!ok) return
    comments.push(comment)
    list.append(create('li', comment))
    input.value = ''
    drafts.delete(conversation.postId)
  }
  openDialog(dialog)
  return dialog
}
