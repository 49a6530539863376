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
import { isOfToday } from './fromNowOn'
import { restingPlaces } from './restingPlaces'
import { fetchWeatherDataFromNetwork } from './service'
import { hasFigures, type WeatherModel } from './WeatherModel'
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

/** Until when weather without an age of its own is fresh. */
const fetchExpirationTime = async (getState: () => RootState, expirationSource: SOURCE) =>
  expirationSource === SOURCE.NETWORK
    ? ((await fetchWeatherExpirationTimeFromLocalStorage()) ?? 0)
    : selectWeatherExpirationTimeFromDebug(getState())

function saveDebugWeatherExpirationTime(dispatch: Dispatch, getState: () => RootState) {
  const duration = selectWeatherExpirationDurationFromDebug(getState())
  if (duration) dispatch(setWeatherExpirationTime(Date.now() + duration))
}

async function isFresh(getState: () => RootState, { fetchedAt }: WeatherModel): Promise<boolean> {
  const expirationSource = selectWeatherExpirationSource(getState())
  const isReal = expirationSource === SOURCE.NETWORK
  const duration = isReal
    ? selectWeatherExpirationDurationConfig()
    : selectWeatherExpirationDurationFromDebug(getState())
  // After midnight, yesterday's lacks its texts and records.
  if (fetchedAt && isReal) return isOfToday(fetchedAt) && ageOf(fetchedAt) < duration
  return ageOf((await fetchExpirationTime(getState, expirationSource)) - duration) < duration
}

/** Tells whether the weather had to be renewed. */
async function bringWeather(zip: string, dispatch: Dispatch, getState: () => RootState): Promise<boolean> {
  const source = selectWeatherSource(getState())
  const shown = getState()[NAMESPACE].weatherZipCodeMap[zip]
  // Built-in weather has no age.
  const isKnown = source === SOURCE.NETWORK && !!shown?.fetchedAt
  const known = isKnown ? shown : await fetchWeatherDataFromLocalStorage(zip, source).catch(() => null)
  if (known && known !== shown) dispatch(setWeatherData({ zip, weather: known }))
  if (known && (await isFresh(getState, known))) return false

  const weather = await requestWeather(getState(), zip)
  if (!hasFigures(weather)) throw new Error(`No weather for ${zip}`)
  dispatch(setWeatherData({ zip, weather }))
  // What cannot be stored is requested again by the next run.
  if (weather.fetchedAt) await saveWeatherDataInLocalStorage(zip, weather).catch(() => {})
  return true
}

/** By zip code: whoever asks for weather that is on its way waits for the same answer. */
const onItsWay = new Map<string, Promise<boolean>>()

/**
 * Has the weather of a zip code and of the reader's chosen place in the store: at once what the device knows, and then,
 * where that is older than its hour, what the content service answers. With the requested place, the other known ones
 * are renewed in the background. The promise fails when there is no new weather for `zipCode` though it is due.
 */
export const fetchWeatherData =
  (zipCode: string): WeatherThunk =>
  async (dispatch, getState) => {
    const request = async (zip: string) => {
      try {
        const isNew = await bringWeather(zip, dispatch, getState)
        restingPlaces.noteSuccess(zip)
        return isNew
      } catch (error) {
        restingPlaces.noteFailure(zip)
        throw error
      } finally {
        onItsWay.delete(zip)
      }
    }
    const bring = (zip: string) => {
      const answer = onItsWay.get(zip) ?? request(zip)
      onItsWay.set(zip, answer)
      return answer
    }
    const asked = new Set([zipCode])
    /** Each once: with an expiry of 0, what has just come is due again. */
    const bringAlso = async (zip = '') => {
      if (!zip || asked.has(zip) || restingPlaces.has(zip)) return
      asked.add(zip)
      await bring(zip).catch(() => {})
    }
    const bringOthers = async () => {
      const previous = (await getListOfPreviousLocationsInLocalStorage()) ?? []
      for (const zip of [...previous.map((place) => place.zip), selectPropertyConfigLocationZip()])
        await bringAlso(zip)
      // Last, as it tells the age of some of those.
      if (selectWeatherExpirationSource(getState()) === SOURCE.NETWORK)
        await saveWeatherExpirationTimeInLocalStorage()
      else saveDebugWeatherExpirationTime(dispatch, getState)
    }

    dispatch(setIsFetchingWeather(true))
    getCurrentLocationInLocalStorage().then(
      (chosen) => bringAlso(chosen?.zip),
      () => {},
    )
    try {
      if (await bring(zipCode)) bringOthers().catch(() => {})
    } finally {
      dispatch(setIsFetchingWeather(false))
    }
  }
