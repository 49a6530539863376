import { useEffect, useState } from 'react'
import { selectBaseSiteUrl, selectSiteSlug } from '@/config'
import { getReaderCredentials, type UserAccount } from '@/data/profile'
import { fetchLatestUserInfo } from '@/data/user'
import { navigate, SCREENS } from '@/navigation'

const PAUSE_MS = 3000

/** Whether the password is another one than when `account` was stored. An account that cannot be had tells nothing. */
async function checkIfPasswordUpdated({ user_id, last_password_reset }: UserAccount): Promise<boolean> {
  const { accessToken } = await getReaderCredentials()
  const latest = await fetchLatestUserInfo(selectSiteSlug() ?? '', selectBaseSiteUrl(), user_id, accessToken)
  return latest !== undefined && latest.last_password_reset !== last_password_reset
}

/** Once the reader has chosen a new password, leads to where the reader is signed out and can sign in with it. */
export function usePasswordPoll(account: UserAccount | undefined) {
  // The stored account may change while the screen is open: what counts is how it was.
  const [before, setBefore] = useState(account)
  if (!before && account) setBefore(account)

  useEffect(() => {
    if (!before) return
    let isOver = false
    const timer = setInterval(async () => {
      const isUpdated = await checkIfPasswordUpdated(before).catch(() => false)
      if (!isUpdated || isOver) return
      isOver = true
      navigate(SCREENS.ME, { doLogOut: true })
    }, PAUSE_MS)
    return () => {
      isOver = true
      clearInterval(timer)
    }
  }, [before])
}
