import { useEffect } from 'react'
import { updateUID } from '@/data/ppid'
import type { UserAccount } from '@/data/profile'
import { getAnalytics4 } from '@/services/analytics'

/** Lets analytics and the ad identity service know the reader by the account, or forget the last one. */
export function useReaderIdentity(account: UserAccount | undefined, isLoggedIn: boolean) {
  const userId = account && (account.user_id ?? '')
  const email = isLoggedIn ? account?.email : undefined

  useEffect(() => {
    let isLatest = true
    const analytics = getAnalytics4()
    async function identify() {
      await analytics.setUserId(userId)
      if (isLatest) await analytics.setUserProperty('user_id_2', userId)
      if (isLatest) await analytics.setUserProperty('logged_in', String(userId !== undefined))
    }
    void identify()
    return () => {
      isLatest = false
    }
  }, [userId])

  // The sign-out empties it.
  useEffect(() => {
    if (email) void updateUID(email)
  }, [email])
}
