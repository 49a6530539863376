import { selectUID2 } from '@/config'
import { createEvent } from '@/lib/createEvent'
import { UID2Client } from '@/platform/uid2'

const change = createEvent()
/** Calls the listener when the reader's ad identity may have changed. Returns a function that removes the listener. */
export const onUIDChange = change.listen

/** Updates the reader's ad identity. Call it with an empty e-mail address after a sign-out. Never rejects. */
export async function updateUID(email: string): Promise<void> {
  try {
    const { subscriptionId, serverPublicKey } = selectUID2()
    await UID2Client.generateIdentity(email, subscriptionId, serverPublicKey)
  } catch {
    // If this fails, ads use the previous identity, if there is one.
  }
  change.emit()
}
