import { selectPropertyConfigLocationZip } from '@/config'
import type { RootState } from '@/data/rootReducer'
import type { AppDispatch } from '@/data/store'
import { fetchWeatherData, selectIsFetchingWeather } from '@/data/weather'

/** Brings the weather card up to date. When that fails, it shows what it has. */
export const renewWeather = () => (dispatch: AppDispatch, getState: () => RootState) => {
  if (!selectIsFetchingWeather(getState()))
    dispatch(fetchWeatherData(selectPropertyConfigLocationZip())).catch(() => {})
}
