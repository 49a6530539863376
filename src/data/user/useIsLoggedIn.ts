import { useIdentity } from '@/platform/identity'
import { useAppSelector } from '../hooks'
import { selectAppleLoginFlowInProgress } from './userRegistrationSlice'

/** While an Apple sign-in still runs, everything shows the signed-out state. */
export function useIsLoggedIn(): boolean {
  const { user } = useIdentity()
  const isAppleFlowRunning = useAppSelector(selectAppleLoginFlowInProgress)
  return Boolean(user) && !isAppleFlowRunning
}
