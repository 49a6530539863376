import { stored } from '../stored'

// These flags are true after the reader has made a choice. The default of the remote configuration then no longer
// applies.

export const fetchOverrideWeatherWidgetDefault = async () =>
  (await stored.OVERRIDE_WEATHER_WIDGET_DEFAULT.get()) ?? false
export const saveOverrideWeatherWidgetDefault = stored.OVERRIDE_WEATHER_WIDGET_DEFAULT.set

export const fetchOverrideShortsDefault = async () => (await stored.OVERRIDE_SHORTS_DEFAULT.get()) ?? false
export const saveOverrideShortsDefault = stored.OVERRIDE_SHORTS_DEFAULT.set
