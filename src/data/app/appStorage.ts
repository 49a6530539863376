import { LocalStorageWrapper } from '@/platform/keyValueStore'

export const LocalStorageKeys = {
  APP_LAUNCH_COUNT: '@app/APP_LAUNCH_COUNT',
  HAS_SEEN_WIDGET_ONBOARDING: '@app/HAS_SEEN_WIDGET_ONBOARDING',
  LOGIN_DRAWER_LAST_DISMISSED_AT: '@app/LOGIN_DRAWER_LAST_DISMISSED_AT',
} as const

const DAY = 24 * 60 * 60 * 1000

/** How many launches have shown the splash screen. */
export const fetchAppLaunchCountFromLocalStorage = async () =>
  (await LocalStorageWrapper.get<number>(LocalStorageKeys.APP_LAUNCH_COUNT)) ?? 0

export const incrementAppLaunchCountInLocalStorage = () =>
  LocalStorageWrapper.update<number>(LocalStorageKeys.APP_LAUNCH_COUNT, (count) => (count ?? 0) + 1)

export const fetchHasSeenWidgetOnboardingFromLocalStorage = async () =>
  (await LocalStorageWrapper.get<boolean>(LocalStorageKeys.HAS_SEEN_WIDGET_ONBOARDING)) ?? false

export const setHasSeenWidgetOnboardingInLocalStorage = (hasSeen: boolean) =>
  LocalStorageWrapper.set({ [LocalStorageKeys.HAS_SEEN_WIDGET_ONBOARDING]: hasSeen })

/** When a login drawer that came up by itself was last dismissed. */
export const fetchLoginDrawerLastDismissedAt = () =>
  LocalStorageWrapper.get<number>(LocalStorageKeys.LOGIN_DRAWER_LAST_DISMISSED_AT)

export const setLoginDrawerLastDismissedAt = () =>
  LocalStorageWrapper.set({ [LocalStorageKeys.LOGIN_DRAWER_LAST_DISMISSED_AT]: Date.now() })

/** Whether the login drawer may be offered by itself: not on the first launch, nor `days` after a dismissal. */
export async function shouldShowLoginDrawer(isLoggedIn: boolean, days: number): Promise<boolean> {
  if (isLoggedIn || (await fetchAppLaunchCountFromLocalStorage()) < 2) return false
  const dismissedAt = await fetchLoginDrawerLastDismissedAt()
  return dismissedAt === null || (Date.now() - dismissedAt) / DAY >= days
}
