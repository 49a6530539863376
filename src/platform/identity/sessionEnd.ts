import { createEvent } from '@/lib/createEvent'

const ended = createEvent()

/**
 * Told when the identity provider refuses the reader's credentials, or they are gone from this device: only a new
 * sign-in helps. A lost network ends no session.
 */
export const sessionEnd = { announce: () => ended.tell(), onEnd: ended.listen }
