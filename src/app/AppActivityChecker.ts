import { useEffect, useSyncExternalStore } from 'react'
import { selectFfEnableKetch } from '@/config'
import { selectAppState, setAppState } from '@/data/app'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { useFindAccountByIdQuery } from '@/data/profile'
import { updateUID } from '@/data/ppid'
import { useIsLoggedIn, useSaveReader } from '@/data/user'
import { useAutoRetry } from '@/data/connection/useAutoRetry'
import { ageOf, MAX_AGE_MS } from '@/lib/ageOf'
import { appState } from '@/platform/appState'
import { consentService } from '@/platform/consent'
import { sha256 } from '@/platform/crypto'
import { deviceInfo } from '@/platform/deviceInfo'
import { useIdentity } from '@/platform/identity'
import { getAnalytics4 } from '@/services/analytics'
import { useSessionEnd } from './useSessionEnd'

const getHashedEmail = (email: string) => sha256(email.trim().toLowerCase())

async function describeDevice() {
  const analytics = getAnalytics4()
  await analytics.setUserProperty('client_id_2', await deviceInfo.getUniqueId())
  await analytics.setUserProperty('app_name', deviceInfo.getApplicationName())
}

/** Informs the store, analytics, the ads and the consent service about the app's state and the signed-in reader. */
export function AppActivityChecker() {
  const dispatch = useAppDispatch()
  const current = useSyncExternalStore(appState.onChange, appState.current)
  const known = useAppSelector(selectAppState)
  const { user } = useIdentity()
  const isLoggedIn = useIsLoggedIn()
  const { data: account, loadedAt = 0, refetch } = useFindAccountByIdQuery()
  useSaveReader()
  useSessionEnd()
  // Reload an old account, too, because the reader may have changed it on the station's website.
  useAutoRetry(isLoggedIn, () => {
    if (ageOf(loadedAt) > MAX_AGE_MS) void refetch()
  })

  useEffect(() => {
    if (current !== known) dispatch(setAppState(current))
  }, [dispatch, current, known])

  const isInFront = current === 'active'
  useEffect(() => {
    if (isInFront) describeDevice().catch(() => {})
  }, [isInFront])

  const isReaderKnown = user !== undefined
  const userId = isLoggedIn ? user?.sub : undefined
  // Wait until the session is restored. Otherwise, analytics would treat a signed-in reader as signed out.
  useEffect(() => {
    if (isInFront && isReaderKnown) void getAnalytics4().setReader(userId, isLoggedIn)
  }, [isInFront, isReaderKnown, userId, isLoggedIn])

  // No cleanup here, because signing out also clears the reader's ad identity.
  useEffect(() => {
    if (isLoggedIn && account?.email) void updateUID(account.email)
  }, [isLoggedIn, account])

  const email = account?.email
  const isConsentEnabled = useAppSelector(selectFfEnableKetch)
  useEffect(() => {
    if (!email || !isConsentEnabled) return
    let isSignedIn = true
    getHashedEmail(email).then(
      (hash) => isSignedIn && consentService.updateIdentities({ THM_EMAIL: hash }),
      () => {},
    )
    return () => {
      isSignedIn = false
      consentService.updateIdentities({ THM_EMAIL: '' })
    }
  }, [email, isConsentEnabled])

  return null
}
