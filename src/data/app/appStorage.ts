import { ageOf } from '@/lib/ageOf'
import { stored } from '../stored'

const DAY = 24 * 60 * 60 * 1000

/** How many launches have shown the splash screen. */
export const fetchAppLaunchCountFromLocalStorage = async () => (await stored.APP_LAUNCH_COUNT.get()) ?? 0

export const incrementAppLaunchCountInLocalStorage = () =>
  stored.APP_LAUNCH_COUNT.update((count) => (count ?? 0) + 1)

export const fetchHasSeenWidgetOnboardingFromLocalStorage = async () =>
  (await stored.HAS_SEEN_WIDGET_ONBOARDING.get()) ?? false

export const setHasSeenWidgetOnboardingInLocalStorage = (hasSeen: boolean) =>
  stored.HAS_SEEN_WIDGET_ONBOARDING.set(hasSeen)

/** When a login drawer that came up by itself was last dismissed. */
export const fetchLoginDrawerLastDismissedAt = () => stored.LOGIN_DRAWER_LAST_DISMISSED_AT.get()

export const setLoginDrawerLastDismissedAt = () => stored.LOGIN_DRAWER_LAST_DISMISSED_AT.set(Date.now())

/** Whether the login drawer may be offered by itself: not on the first launch, nor `days` after a dismissal. */
export async function shouldShowLoginDrawer(isLoggedIn: boolean, days: number): Promise<boolean> {
  if (isLoggedIn || (await fetchAppLaunchCountFromLocalStorage()) < 2) return false
  const dismissedAt = await fetchLoginDrawerLastDismissedAt()
  return dismissedAt === null || ageOf(dismissedAt) >= days * DAY
}
