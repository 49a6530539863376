import { LocalStorageWrapper } from '@/platform/keyValueStore'
import { LocalStorageKeys } from './constants'

const { OVERRIDE_WEATHER_WIDGET_DEFAULT, OVERRIDE_SHORTS_DEFAULT } = LocalStorageKeys

// Once the reader has made such a choice, the default of the remote configuration counts no more.
const fetchMarker = async (key: string) => (await LocalStorageWrapper.get<boolean>(key)) ?? false

export const fetchOverrideWeatherWidgetDefault = () => fetchMarker(OVERRIDE_WEATHER_WIDGET_DEFAULT)
export const saveOverrideWeatherWidgetDefault = (value: boolean) =>
  LocalStorageWrapper.set({ [OVERRIDE_WEATHER_WIDGET_DEFAULT]: value })

export const fetchOverrideShortsDefault = () => fetchMarker(OVERRIDE_SHORTS_DEFAULT)
export const saveOverrideShortsDefault = (value: boolean) =>
  LocalStorageWrapper.set({ [OVERRIDE_SHORTS_DEFAULT]: value })
