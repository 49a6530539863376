import { useEffect } from 'react'
import { updateUID } from '@/data/ppid'
import type { UserAccount } from '@/data/profile'
import { getAnalytics4 } from '@/services/analytics'

/** Lets analytics and the ad identity service know the reader by the account, or forget the last one. */
export function useReaderIdentity(account: UserAccount | undefined, isLoggedIn: boolean) {
  const userId = account && (account.user_id ?? '')
  const email = isLoggedIn ? account?.email : undefined

  useEffect(() => {
    void getAnalytics4().setReader(userId, userId !== undefined)
  }, [userId])

  // The sign-out empties it.
  useEffect(() => {
    if (email) void updateUID(email)
  }, [email])
}
