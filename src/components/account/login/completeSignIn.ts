import { updateUID } from '@/data/ppid'
import { saveUserHasLoggedInToLocalStorage } from '@/data/user'

/** Stores on this device that a reader has signed in. A failure is ignored, because the reader is signed in anyway. */
export async function completeSignIn(email?: string): Promise<void> {
  await saveUserHasLoggedInToLocalStorage().catch(() => {})
  if (email) void updateUID(email)
}
