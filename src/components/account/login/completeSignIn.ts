import { updateUID } from '@/data/ppid'
import { saveUserHasLoggedInToLocalStorage } from '@/data/user'

/** Remembers the sign-in on this device. The reader is signed in, whatever becomes of that. */
export async function completeSignIn(email?: string): Promise<void> {
  await saveUserHasLoggedInToLocalStorage().catch(() => {})
  if (email) void updateUID(email)
}
