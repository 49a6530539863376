import { stored } from '../stored'

/** Whether the reader has seen the tip that stories can be listened to. */
export const fetchIntroTipShownInLocalStorage = async () => (await stored.INTRO_TOOLTIP_SHOWN.get()) ?? false

export const saveIntroTipShownInLocalStorage = (isShown: boolean) => stored.INTRO_TOOLTIP_SHOWN.set(isShown)
