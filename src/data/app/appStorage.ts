import { ageOf } from '@/lib/ageOf'
import { stored } from '../stored'

const DAY = 24 * 60 * 60 * 1000

/** Number of launches that have shown the splash screen. */
export const fetchAppLaunchCountFromLocalStorage = async () => (await stored.APP_LAUNCH_COUNT.get()) ?? 0

export const incrementAppLaunchCountInLocalStorage = () =>
  stored.APP_LAUNCH_COUNT.update((count) => (count ?? 0) + 1)

export const fetchHasSeenWidgetOnboardingFromLocalStorage = async () =>
  (await stored.HAS_SEEN_WIDGET_ONBOARDING.get()) ?? false

export const setHasSeenWidgetOnboardingInLocalStorage = (hasSeen: boolean) =>
  stored.HAS_SEEN_WIDGET_ONBOARDING.set(hasSeen)

/** Timestamp at which the reader last dismissed a login drawer that had opened automatically. */
export const fetchLoginDrawerLastDismissedAt = () => stored.LOGIN_DRAWER_LAST_DISMISSED_AT.get()

export const setLoginDrawerLastDismissedAt = () => stored.LOGIN_DRAWER_LAST_DISMISSED_AT.set(Date.now())

/** Whether the login drawer may open automatically: not on the first launch, nor within `days` after a dismissal. */
export async function shouldShowLoginDrawer(isLoggedIn: boolean, days: number): Promise<boolean> {
  if (isLoggedIn || (await fetchAppLaunchCountFromLocalStorage()) < 2) return false
  const dismissedAt = await fetchLoginDrawerLastDismissedAt()
  return dismissedAt === null || ageOf(dismissedAt) >= days * DAY
}
