import { useEffect, useState } from 'react'
import { selectBaseSiteUrl, selectSiteSlug } from '@/config'
import { getReaderCredentials, type UserAccount } from '@/data/profile'
import { fetchLatestUserInfo } from '@/data/user'
import { navigate, SCREENS } from '@/navigation'

const POLL_INTERVAL_MS = 3000

/** Whether the password has changed since `account` was stored. False if the current account cannot be loaded. */
async function checkIfPasswordUpdated({ user_id, last_password_reset }: UserAccount): Promise<boolean> {
  const { accessToken } = await getReaderCredentials()
  const latest = await fetchLatestUserInfo(selectSiteSlug() ?? '', selectBaseSiteUrl(), user_id, accessToken)
  return latest !== undefined && latest.last_password_reset !== last_password_reset
}

/**
 * Once the reader has chosen a new password, opens the Me tab and signs the reader out there, so that the next sign-in
 * uses the new password.
 */
export function usePasswordPoll(account: UserAccount | undefined) {
  // Compare with the account as it was when this screen opened, because the stored account may change in the meantime.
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
    }, POLL_INTERVAL_MS)
    return () => {
      isOver = true
      clearInterval(timer)
    }
  }, [before])
}
