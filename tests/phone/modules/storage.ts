type Entry = [key: string, value: string]

/**
 * Stored values of a reader who has already seen the app's tips, which would cover the news. The app still has to ask
 * for the notification permission.
 */
const EARLIER_VISITS: Entry[] = [
  ['SEARCH_TIP', 'true'],
  ['@settings/STORY_SHORTS_ONBOARDING_SEEN', 'true'],
  ['@video/videoShortsOnboardingSeenCount', '5'],
  ['@settings/SHORTS_TOOLTIP_DISMISSED', 'true'],
  ['@settings/VIDEO_SHORTS_BOTTOM_NAV_TOOLTIP_SEEN', 'true'],
]

/** Simulates the native module of `AsyncStorage`. */
export function createStorage() {
  const store = new Map(EARLIER_VISITS)
  return {
    multiGet: (keys: string[], tell: (error: null, entries: [string, string | null][]) => void) =>
      tell(
        null,
        keys.map((key) => [key, store.get(key) ?? null]),
      ),
    multiSet(entries: Entry[], tell: () => void) {
      for (const [key, value] of entries) store.set(key, value)
      tell()
    },
    multiRemove(keys: string[], tell: () => void) {
      for (const key of keys) store.delete(key)
      tell()
    },
  }
}
