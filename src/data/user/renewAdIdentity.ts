import { updateUID } from '../ppid'
import { getReaderCredentials, type UserAccount } from '../profile'

/** Renews the ad identity after a change of the account, unless its reader has signed out meanwhile. */
export async function renewAdIdentity({ user_id, email }: UserAccount): Promise<void> {
  if (!email) return
  const reader = await getReaderCredentials().catch(() => undefined)
  if (reader?.userId === user_id) await updateUID(email)
}
