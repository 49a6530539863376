/*
 * Selects the texts and settings of two cards about push notifications, one for opting in and one
 * for the settings. Each field has its own selector, and a memoized selector per card collects
 * them into one object. The texts of the opt-in card get the station's id on the way, so the
 * collected object has finished texts, while the `get` functions return the cards as served.
 */
import { replaceTemplateValue } from '@/lib/urls'
import { selectPropertyConfigId } from '../buildConfig'
import { optInTemplate } from '../constants'
import { ld } from '../flagClient'
import { memoizeSelector } from './memoizeSelector'
import { withDefaults } from './withDefaults'

/**
 * A missing text becomes an empty string. Only the first placeholder in a text is replaced, so a
 * text that names the station twice keeps the second placeholder.
 */
const withStation = (text = '') => replaceTemplateValue(text, optInTemplate, selectPropertyConfigId())

/**
 * The texts in this object still contain their placeholders.
 */
export const getPushOptInCardConfig = () => ld.get('pushOptInCard')
export const selectOptInCtaText = () => withStation(ld.get('pushOptInCard').ctaText)
export const selectOptInDismissText = () => withStation(ld.get('pushOptInCard').dismissText)
export const selectOptInConfirmText = () => withStation(ld.get('pushOptInCard').confirmText)
export const selectOptInEnableButtonText = () => ld.get('pushOptInCard').enableButtonText
export const selectDismissButtonText = () => ld.get('pushOptInCard').dismissButtonText
export const selectOptInBgColor = () => ld.get('pushOptInCard').optInBgColor
export const selectOptInCadence = () => ld.get('pushOptInCard').cadence
export const selectOptInVisibility = () => ld.get('pushOptInCard').visibility
export const selectOptInFeedPlacement = () => ld.get('pushOptInCard').feedPlacement
export const selectOptInPriority = () => ld.get('pushOptInCard').priority
/**
 * The literal would be a new object on each call, so without memoizing, components that compare by
 * reference would see a change each time. The result is renewed when the flags change, but not
 * when only the station id does.
 */
export const selectPushOptInCardConfig = memoizeSelector(() => ({
  ctaText: selectOptInCtaText(),
  enableButtonText: selectOptInEnableButtonText(),
  dismissButtonText: selectDismissButtonText(),
  dismissText: selectOptInDismissText(),
  confirmText: selectOptInConfirmText(),
  optInBgColor: selectOptInBgColor(),
  cadence: selectOptInCadence(),
  visibility: selectOptInVisibility(),
  feedPlacement: selectOptInFeedPlacement(),
  priority: selectOptInPriority(),
}))
/**
 * A separate key from the card's settings, so those can be read while the card is disabled.
 */
export const selectPushOptInCardEnabled = () => ld.get('pushOptInCardEnabled')
export const selectLDNotificationReprompt = withDefaults('notificationReprompt')

export const getPushSettingsCardConfig = () => ld.get('pushSettingsCard')
export const selectSettingsCardCtaText = () => ld.get('pushSettingsCard').ctaText
export const selectSettingsCardBgColor = () => ld.get('pushSettingsCard').settingsCardBgColor
export const selectSettingsCardPosition = () => ld.get('pushSettingsCard').position
export const selectSettingsCardVisibility = () => ld.get('pushSettingsCard').visibility
export const selectSettingsCardDismissDuration = () => ld.get('pushSettingsCard').dismissDuration
export const selectSettingsCardPriority = () => ld.get('pushSettingsCard').priority
/**
 * Memoized for the same reason as the opt-in card. A new field needs its own line here to reach
 * users of the whole object.
 */
export const selectPushSettingsCardConfig = memoizeSelector(() => ({
  ctaText: selectSettingsCardCtaText(),
  settingsCardBgColor: selectSettingsCardBgColor(),
  position: selectSettingsCardPosition(),
  visibility: selectSettingsCardVisibility(),
  dismissDuration: selectSettingsCardDismissDuration(),
  priority: selectSettingsCardPriority(),
}))
export const selectPushSettingsCardEnabled = () => ld.get('pushSettingsCardEnabled')
