import { selectUID2 } from '@/config'
import { UID2Client } from '@/platform/uid2'

/** Renews the reader's ad identity; an empty address stands for nobody. It never fails. */
export async function updateUID(email: string): Promise<void> {
  try {
    const { subscriptionId, serverPublicKey } = selectUID2()
    await UID2Client.generateIdentity(email, subscriptionId, serverPublicKey)
  } catch {
    // Ads go on with the identity that the service still holds, or without one.
  }
}
