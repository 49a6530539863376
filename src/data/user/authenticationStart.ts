import { LocalStorageWrapper } from '@/platform/keyValueStore'
import { fetchAppLaunchCountFromLocalStorage } from '../app'
import { LocalStorageKeys } from './constants'

const { USER_HAS_LOGGED_IN, AUTHENTICATION_SCREEN_LAUNCH_COUNT } = LocalStorageKeys

export const fetchUserHasLoggedInFromLocalStorage = async () =>
  (await LocalStorageWrapper.get<boolean>(USER_HAS_LOGGED_IN)) ?? false

export const saveUserHasLoggedInToLocalStorage = () => LocalStorageWrapper.set({ [USER_HAS_LOGGED_IN]: true })

export const fetchAuthenticationScreenLaunchCountFromLocalStorage = async () =>
  (await LocalStorageWrapper.get<number>(AUTHENTICATION_SCREEN_LAUNCH_COUNT)) ?? 0

export const incrementAuthenticationScreenLaunchCountInLocalStorage = () =>
  LocalStorageWrapper.update<number>(AUTHENTICATION_SCREEN_LAUNCH_COUNT, (count) => (count ?? 0) + 1)

/**
 * Whether the app starts with the invitation to sign in: on the first launch, and then on every
 * `launchGap`th one until it has been due `launchLimit` times. Never for who has signed in here before.
 */
export async function shouldShowAuthenticationStartScreen(
  isFlowOn: boolean,
  isPromptOn: boolean,
  launchLimit: number,
  launchGap: number,
): Promise<boolean> {
  if (!isFlowOn || !isPromptOn || (await fetchUserHasLoggedInFromLocalStorage())) return false
  const launchCount = await fetchAppLaunchCountFromLocalStorage()
  if (launchCount === 1) return true
  const isItsTurn = launchCount % launchGap === 0
  return isItsTurn && (await fetchAuthenticationScreenLaunchCountFromLocalStorage()) < launchLimit
}

/** The rule's answer for this start, which counts when it is yes. */
export async function initAuthenticationCheck(
  ...rule: Parameters<typeof shouldShowAuthenticationStartScreen>
): Promise<boolean> {
  const isDue = await shouldShowAuthenticationStartScreen(...rule)
  if (isDue) await incrementAuthenticationScreenLaunchCountInLocalStorage()
  return isDue
}
