import { createEvent } from '@/lib/createEvent'

const ended = createEvent()

/**
 * Notifies listeners when the reader has to sign in again, because the stored credentials are missing or the identity
 * provider refuses them. A lost network does not end a session.
 */
export const sessionEnd = { notify: () => ended.emit(), onEnd: ended.listen }
