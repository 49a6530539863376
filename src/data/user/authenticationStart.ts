import { fetchAppLaunchCountFromLocalStorage } from '../app'
import { stored } from '../stored'

export const fetchUserHasLoggedInFromLocalStorage = async () =>
  (await stored.USER_HAS_LOGGED_IN.get()) ?? false

export const saveUserHasLoggedInToLocalStorage = () => stored.USER_HAS_LOGGED_IN.set(true)

export const fetchAuthenticationScreenLaunchCountFromLocalStorage = async () =>
  (await stored.AUTHENTICATION_SCREEN_LAUNCH_COUNT.get()) ?? 0

export const incrementAuthenticationScreenLaunchCountInLocalStorage = () =>
  stored.AUTHENTICATION_SCREEN_LAUNCH_COUNT.update((count) => (count ?? 0) + 1)

/**
 * Whether the app starts with the invitation to sign in: on the first launch and on every `launchGap`th launch, up to
 * `launchLimit` times. After a reader has signed in on this device, the invitation is never shown again.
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

/** Checks whether the app starts with the invitation to sign in. If so, counts the invitation. */
export async function initAuthenticationCheck(
  ...rule: Parameters<typeof shouldShowAuthenticationStartScreen>
): Promise<boolean> {
  const isDue = await shouldShowAuthenticationStartScreen(...rule)
  if (isDue) await incrementAuthenticationScreenLaunchCountInLocalStorage()
  return isDue
}
