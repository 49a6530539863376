import { stored } from '../stored'

// Once the reader has made such a choice, the default of the remote configuration counts no more.

export const fetchOverrideWeatherWidgetDefault = async () =>
  (await stored.OVERRIDE_WEATHER_WIDGET_DEFAULT.get()) ?? false
export const saveOverrideWeatherWidgetDefault = stored.OVERRIDE_WEATHER_WIDGET_DEFAULT.set

export const fetchOverrideShortsDefault = async () => (await stored.OVERRIDE_SHORTS_DEFAULT.get()) ?? false
export const saveOverrideShortsDefault = stored.OVERRIDE_SHORTS_DEFAULT.set
