import { stored } from '../stored'

/** Whether the reader has seen the tip that the app can read stories aloud. */
export const fetchIntroTipShownInLocalStorage = async () => (await stored.INTRO_TOOLTIP_SHOWN.get()) ?? false

export const saveIntroTipShownInLocalStorage = (isShown: boolean) => stored.INTRO_TOOLTIP_SHOWN.set(isShown)
