/*
 * Connects the list of legal items to the store, the navigation and the consent service. The
 * settings are sorted, then filtered to the types that this screen can open. A press leads to the
 * consent form, an in-app web page or an external link, depending on the type of the item.
 */
import {
  selectAppVersion,
  selectFfEnableKetch,
  selectFullAppVersion,
  selectSettingsVersionText,
  selectSiteSlug,
} from '@/config'
import { useAppSelector } from '@/data/hooks'
import {
  resolveSettingsConfigLinkUrl,
  selectSettings,
  SETTING_TYPE,
  type SettingsConfigItem,
} from '@/data/settings'
import { selectSettingsCopyrightScreenStrings } from '@/data/strings'
import { selectSettingsCopyrightScreenTheme } from '@/data/theme'
import { NavigateToWebviewScreen, SCREENS, useAppNavigation } from '@/navigation'
import { consentService } from '@/platform/consent'
import { openUrl } from '@/platform/openUrl'
import { Screens4, useAnalyticsScreenView } from '@/services/analytics'
import { SettingsCopyrightScreen } from './SettingsCopyrightScreen'
import { sortSettings } from './sortSettings'

const { LINK, WEBVIEW, KETCH_PROMPT } = SETTING_TYPE

/** Lists the station's legal pages from the remote configuration. */
export function ConnectedSettingsCopyrightScreen() {
  const navigation = useAppNavigation()
  const settings = useAppSelector(selectSettings)
  const hasConsentForm = useAppSelector(selectFfEnableKetch)
  useAnalyticsScreenView(
    { screen_type: SCREENS.SETTINGS_COPYRIGHT_POLICY, screen_name: Screens4.copyright },
    { logLine: 'SettingsCopyrightScreen', isOnce: true },
  )

  // Types other than these three are left out. The consent item also needs the feature flag, so
  // its row is missing while the flag is off.
  const isShown = ({ type }: SettingsConfigItem) =>
    type === LINK || type === WEBVIEW || (type === KETCH_PROMPT && hasConsentForm)

  function open({ type, value }: SettingsConfigItem) {
    // Returns before a link is resolved, because the consent form opens without a URL.
    if (type === KETCH_PROMPT) return consentService.showPreferenceExperience()
    // The value of an item is not always a string, so anything else counts as no link.
    const link = typeof value === 'string' ? value : undefined
    const url = resolveSettingsConfigLinkUrl(link, selectSiteSlug() ?? '')
    // Without a URL the press does nothing.
    if (!url) return
    return type === WEBVIEW ? NavigateToWebviewScreen(navigation, url) : openUrl(url)
  }

  // The version line joins its parts with a space and a dot: "Version", "7.2" and "481" would give
  // "Version 7.2.481".
  return (
    <SettingsCopyrightScreen
      settings={sortSettings(settings).filter(isShown)}
      open={open}
      version={`${useAppSelector(selectSettingsVersionText)} ${selectAppVersion()}.${selectFullAppVersion()}`}
      strings={useAppSelector(selectSettingsCopyrightScreenStrings)}
      theme={useAppSelector(selectSettingsCopyrightScreenTheme)}
    />
  )
}
