import { useIdentity } from '@/platform/identity'
import { useAppSelector } from '../hooks'
import { selectAppleLoginFlowInProgress } from './userRegistrationSlice'

/** Returns false while an Apple sign-in is in progress, so that all screens show the signed-out state. */
export function useIsLoggedIn(): boolean {
  const { user } = useIdentity()
  const isAppleFlowRunning = useAppSelector(selectAppleLoginFlowInProgress)
  return Boolean(user) && !isAppleFlowRunning
}
