/*
 * Gathers the settings state from the store, the config and several hooks, and hands it to the
 * settings screen as props. The weather and shorts switches each get a current value and a save
 * function. These save functions log the choice first and then return the result of the update, so
 * that the switch can wait for it.
 */
import { selectAirshipConfig, selectPropertyConfigId, selectSiteSlug } from '@/config'
import { useAppSelector } from '@/data/hooks'
import { selectShortsToggleVisible } from '@/data/settings'
import { sendStoryShortsToggleClickAnalytics, shortsView, useShortsEnabled } from '@/data/shorts'
import { selectSettingsScreenStrings } from '@/data/strings'
import { selectSettingsScreenTheme } from '@/data/theme'
import { useShouldShowWeatherWidget } from '@/data/weather'
import { SCREENS } from '@/navigation'
import { Events4, getAnalytics4, Screens4, useAnalyticsScreenView } from '@/services/analytics'
import { SettingsScreen } from './SettingsScreen'
import { useNotificationControls } from './useNotificationControls'

export function ConnectedSettingsScreen() {
  // The hooks run even for a section that stays hidden, because React needs the same hooks in the
  // same order on each render. The props below decide what is shown.
  const notifications = useNotificationControls()
  const weather = useShouldShowWeatherWidget()
  const shorts = useShortsEnabled()
  const hasShortsSwitch = useAppSelector(selectShortsToggleVisible)
  useAnalyticsScreenView({ screen_type: SCREENS.SETTINGS, screen_name: Screens4.settings }, { isOnce: true })

  const saveWeather = (isShown: boolean) => {
    // `void` leaves the logging unawaited, so the setting is saved without waiting for analytics.
    void getAnalytics4().logEvent(isShown ? Events4.WeatherWidgetEnabled : Events4.WeatherWidgetDisabled, {
      station: selectPropertyConfigId(),
    })
    return weather.update(isShown)
  }

  const saveShorts = (isOn: boolean) => {
    sendStoryShortsToggleClickAnalytics({ newView: shortsView(isOn), clickSection: 'settings' })
    return shorts.update(isOn)
  }

  return (
    <SettingsScreen
      siteSlug={selectSiteSlug() ?? ''}
      notifications={selectAirshipConfig() && notifications}
      weather={{ isOn: weather.shouldShowWeatherWidget, save: saveWeather }}
      shorts={hasShortsSwitch ? { isOn: shorts.shortsEnabled, save: saveShorts } : undefined}
      strings={useAppSelector(selectSettingsScreenStrings)}
      theme={useAppSelector(selectSettingsScreenTheme)}
    />
  )
}
