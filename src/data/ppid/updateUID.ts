import { selectUID2 } from '@/config'
import { createEvent } from '@/lib/createEvent'
import { UID2Client } from '@/platform/uid2'

const change = createEvent()
/** Told when the reader's ad identity may have become another one; the result ends it. */
export const onUIDChange = change.listen

/** Renews the reader's ad identity; an empty address stands for nobody. It never fails. */
export async function updateUID(email: string): Promise<void> {
  try {
    const { subscriptionId, serverPublicKey } = selectUID2()
    await UID2Client.generateIdentity(email, subscriptionId, serverPublicKey)
  } catch {
    // Ads go on with the identity that the service still holds, or without one.
  }
  change.tell()
}
