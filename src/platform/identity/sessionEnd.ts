import { createEvent } from '@/lib/createEvent'

const ended = createEvent()

/**
 * Notifies listeners when the identity provider refuses the reader's credentials, or when this device no longer has
 * them: the reader must sign in again. A lost network does not end a session.
 */
export const sessionEnd = { notify: () => ended.emit(), onEnd: ended.listen }
