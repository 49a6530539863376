import {
  selectFfEnableWidgets,
  selectUserRegistrationFlowFlag,
  selectUserRegistrationLaunchGap,
  selectUserRegistrationLaunchLimit,
  selectUserRegistrationPromptFlag,
} from '@/config'
import {
  fetchAppLaunchCountFromLocalStorage,
  fetchHasSeenWidgetOnboardingFromLocalStorage,
  setHasSeenWidgetOnboardingInLocalStorage,
} from '@/data/app'
import { initAuthenticationCheck } from '@/data/user'
import { SCREENS } from '@/navigation'
import type { InitialRouteName } from '../navigation'

const FIRST_LAUNCH_WITH_WIDGET = 3

/** Whether the app opens with the introduction to its home-screen widget. Returns true only once. */
export async function initWidgetOnboardingCheck(): Promise<boolean> {
  if (!selectFfEnableWidgets() || (await fetchHasSeenWidgetOnboardingFromLocalStorage())) return false
  if ((await fetchAppLaunchCountFromLocalStorage()) < FIRST_LAUNCH_WITH_WIDGET) return false
  await setHasSeenWidgetOnboardingInLocalStorage(true)
  return true
}

export async function determineInitialScreen(): Promise<InitialRouteName> {
  const showsWidget = await initWidgetOnboardingCheck()
  // `initAuthenticationCheck` also counts the invitations to sign in, so call it even if `showsWidget` is true.
  const showsSignIn = await initAuthenticationCheck(
    selectUserRegistrationFlowFlag(),
    selectUserRegistrationPromptFlag(),
    selectUserRegistrationLaunchLimit(),
    selectUserRegistrationLaunchGap(),
  )
  if (showsWidget) return SCREENS.WIDGET_ONBOARDING
  return showsSignIn ? SCREENS.AUTHENTICATION_START : SCREENS.MAIN
}
