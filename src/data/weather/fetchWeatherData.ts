import type { Dispatch, ThunkAction, UnknownAction } from '@reduxjs/toolkit'
import {
  selectFfDrivingConditionsWidget,
  selectPropertyConfigLocationZip,
  selectWeatherExpirationDurationConfig,
  selectWeatherIconMapConfig,
} from '@/config'
import { ageOf } from '@/lib/ageOf'
import { selectBaseUrl } from '../config'
import {
  selectWeatherExpirationDurationFromDebug,
  selectWeatherExpirationSource,
  selectWeatherExpirationTimeFromDebug,
  selectWeatherSource,
  setWeatherExpirationTime,
  SOURCE,
} from '../debug'
import type { RootState } from '../rootReducer'
import { NAMESPACE } from './constants'
import { isToday } from './removePastForecasts'
import { pausedPlaces } from './pausedPlaces'
import { fetchWeatherDataFromNetwork } from './service'
import { hasTemperature, type WeatherModel } from './WeatherModel'
import { selectWeatherData } from './weatherSelectors'
import { setIsFetchingWeather, setWeatherData } from './weatherSlice'
import {
  fetchWeatherDataFromLocalStorage,
  fetchWeatherExpirationTimeFromLocalStorage,
  getCurrentLocationInLocalStorage,
  getListOfPreviousLocationsInLocalStorage,
  saveWeatherDataInLocalStorage,
  saveWeatherExpirationTimeInLocalStorage,
} from './weatherStorage'

export type WeatherThunk = ThunkAction<Promise<void>, RootState, unknown, UnknownAction>

export const requestWeather = (state: RootState, zipCode: string): Promise<WeatherModel> =>
  fetchWeatherDataFromNetwork({
    zipCode,
    source: selectWeatherSource(state),
    iconMapConfig: selectWeatherIconMapConfig(),
    apiBaseUrl: selectBaseUrl(state),
    includeDrivingConditions: selectFfDrivingConditionsWidget(),
  })

/** Expiration time that all places share. Used only for weather without `fetchedAt`, or while debugging. */
const fetchExpirationTime = async (getState: () => RootState, expirationSource: SOURCE) =>
  expirationSource === SOURCE.NETWORK
    ? ((await fetchWeatherExpirationTimeFromLocalStorage()) ?? 0)
    : selectWeatherExpirationTimeFromDebug(getState())

function saveDebugWeatherExpirationTime(dispatch: Dispatch, getState: () => RootState) {
  const duration = selectWeatherExpirationDurationFromDebug(getState())
  if (duration) dispatch(setWeatherExpirationTime(Date.now() + duration))
}

async function isFresh(getState: () => RootState, weather: WeatherModel): Promise<boolean> {
  if (!hasTemperature(weather)) return false
  const { fetchedAt } = weather
  const expirationSource = selectWeatherExpirationSource(getState())
  const isReal = expirationSource === SOURCE.NETWORK
  const duration = isReal
    ? selectWeatherExpirationDurationConfig()
    : selectWeatherExpirationDurationFromDebug(getState())
  // Weather expires at midnight, because its text forecast and historic records are only for the day of the request.
  if (fetchedAt && isReal) return isToday(fetchedAt) && ageOf(fetchedAt) < duration
  return ageOf((await fetchExpirationTime(getState, expirationSource)) - duration) < duration
}

/**
 * Loads the weather of a zip code into the store. With `isRefresh`, requests it even if the known weather is fresh.
 * Returns whether the known weather had expired.
 */
async function loadWeather(
  zip: string,
  dispatch: Dispatch,
  getState: () => RootState,
  isRefresh: boolean,
): Promise<boolean> {
  const source = selectWeatherSource(getState())
  const shown = getState()[NAMESPACE].weatherZipCodeMap[zip]
  // Weather without `fetchedAt` is the built-in sample, which only a debug setting shows. After this setting has been
  // turned off, replace the sample with the stored weather.
  const isKnown = source === SOURCE.NETWORK && !!shown?.fetchedAt
  const known = isKnown ? shown : await fetchWeatherDataFromLocalStorage(zip, source).catch(() => null)
  if (known && known !== shown) dispatch(setWeatherData({ zip, weather: known }))
  const hasExpired = !known || !(await isFresh(getState, known))
  if (!hasExpired && !isRefresh) return false

  const requestedAt = Date.now()
  const weather = await requestWeather(getState(), zip)
  const isComplete = hasTemperature(weather)
  // Keep the known weather if it is better.
  if (!isComplete && hasTemperature(selectWeatherData(getState(), zip)))
    throw new Error(`No forecast for ${zip}`)
  // A refresh doesn't wait for an earlier request. If it has loaded newer weather in the meantime, keep that. Compare
  // ages, because a time that was stored while the clock was wrong can be in the future.
  const latest = getState()[NAMESPACE].weatherZipCodeMap[zip]
  if (!isRefresh && ageOf(latest?.fetchedAt ?? 0) < ageOf(requestedAt)) return hasExpired
  dispatch(setWeatherData({ zip, weather }))
  // If storing fails, the app requests the weather again after a restart.
  if (isComplete && weather.fetchedAt) await saveWeatherDataInLocalStorage(zip, weather).catch(() => {})
  return hasExpired
}

/** Running fetches by zip code, shared by all callers that need the same place. */
const pendingLoads = new Map<string, Promise<boolean>>()

/**
 * Loads the weather of a zip code into the store: first from storage, then from the content service if the stored
 * weather has expired. Rejects if new weather is necessary, but fails to load.
 * With `isRefresh`, always sends a new request, because an earlier one may never get a response.
 * In the background, also updates the place that the reader has chosen. If the weather of `zipCode` had expired,
 * updates the reader's previous places and the station's place, too.
 */
export const fetchWeatherData =
  (zipCode: string, isRefresh = false): WeatherThunk =>
  async (dispatch, getState) => {
    const request = async (zip: string, mustRequest = false) => {
      let isComplete = false
      try {
        const hadExpired = await loadWeather(zip, dispatch, getState, mustRequest)
        isComplete = hasTemperature(selectWeatherData(getState(), zip))
        return hadExpired
      } finally {
        if (isComplete) pausedPlaces.handleSuccess(zip)
        else pausedPlaces.handleFailure(zip)
      }
    }
    const load = (zip: string) => {
      const pendingLoad = pendingLoads.get(zip) ?? request(zip).finally(() => pendingLoads.delete(zip))
      pendingLoads.set(zip, pendingLoad)
      return pendingLoad
    }
    const requestedZips = new Set([zipCode])
    /** Loads each place only once, even if weather is configured to expire immediately. */
    const loadOther = async (zip = '') => {
      if (!zip || requestedZips.has(zip) || pausedPlaces.has(zip)) return
      requestedZips.add(zip)
      await load(zip).catch(() => {})
    }
    const loadOthers = async () => {
      const previous = (await getListOfPreviousLocationsInLocalStorage()) ?? []
      for (const zip of [...previous.map((place) => place.zip), selectPropertyConfigLocationZip()])
        await loadOther(zip)
      // Save the new expiration time last, because `loadOther` needs the old one for weather without `fetchedAt`.
      if (selectWeatherExpirationSource(getState()) === SOURCE.NETWORK)
        await saveWeatherExpirationTimeInLocalStorage()
      else saveDebugWeatherExpirationTime(dispatch, getState)
    }

    dispatch(setIsFetchingWeather(true))
    getCurrentLocationInLocalStorage().then(
      (chosen) => loadOther(chosen?.zip),
      () => {},
    )
    try {
      if (await (isRefresh ? request(zipCode, true) : load(zipCode))) loadOthers().catch(() => {})
    } finally {
      dispatch(setIsFetchingWeather(false))
    }
  }
