import { LocalStorageWrapper } from '@/platform/keyValueStore'

export const LocalStorageKeys = { INTRO_TOOLTIP_SHOWN: 'INTRO_TOOLTIP_SHOWN' } as const

/** Whether the reader has seen the tip that stories can be listened to. */
export const fetchIntroTipShownInLocalStorage = async () =>
  (await LocalStorageWrapper.get<boolean>(LocalStorageKeys.INTRO_TOOLTIP_SHOWN)) ?? false

export const saveIntroTipShownInLocalStorage = (isShown: boolean) =>
  LocalStorageWrapper.set({ [LocalStorageKeys.INTRO_TOOLTIP_SHOWN]: isShown })
