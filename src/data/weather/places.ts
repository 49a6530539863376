import { NetworkError } from '../http'
import { stored } from '../stored'
import { EMPTY_CITY_LIST, NAMESPACE } from './constants'
import { requestWeather, type WeatherThunk } from './fetchWeatherData'
import { getAutocompleteCityList, UnknownZipCodeError } from './service'
import type { AutocompleteCityList, WeatherLocation } from './WeatherModel'
import {
  setAutocompleteCityList,
  setCurrentStoredLocationAction,
  setListOfPreviousLocationsAction,
} from './weatherSlice'
import {
  getCurrentLocationInLocalStorage,
  getListOfPreviousLocationsInLocalStorage,
  saveCurrentLocationInLocalStorage,
  savePreviousLocationsInLocalStorage,
} from './weatherStorage'

/** Shows the results of a search, unless a search that started later has already shown its results. */
const showSearchResults =
  (found: AutocompleteCityList): WeatherThunk =>
  async (dispatch, getState) => {
    const shown = getState()[NAMESPACE].autoCompleteCityList?.lastUpdate ?? 0
    if (found.lastUpdate >= shown) dispatch(setAutocompleteCityList(found))
  }

/** Searches for places whose name starts with the text. Rejects when the search fails. */
export const fetchAutocompleteCityList =
  (
    weatherZipcodeService: string,
    text: string,
    siteSlug: string,
    limit = 15,
    startedAt?: number,
  ): WeatherThunk =>
  async (dispatch) => {
    const found = await getAutocompleteCityList(weatherZipcodeService, text, siteSlug, limit, startedAt)
    await dispatch(showSearchResults(found))
  }

const isUnknownZipCode = (error: unknown) =>
  error instanceof UnknownZipCodeError || (error instanceof NetworkError && error.code === '404')

/** The search service accepts only names of places, so the name is taken from the weather of the zip code. */
export const fetchWeatherDataFromZipCode =
  (weatherZipcodeService: string, zipCode: string, siteSlug: string, limit = 15): WeatherThunk =>
  async (dispatch, getState) => {
    const startedAt = Date.now()
    try {
      const { forecast } = await requestWeather(getState(), zipCode)
      const text = `${forecast?.city ?? ''} ${forecast?.stateAbbreviation ?? ''}`
      await dispatch(fetchAutocompleteCityList(weatherZipcodeService, text, siteSlug, limit, startedAt))
    } catch (error) {
      if (!isUnknownZipCode(error)) throw error
      await dispatch(showSearchResults({ lastUpdate: startedAt, payload: [] }))
    }
  }

export const clearAutoCompleteCityList = () => setAutocompleteCityList(EMPTY_CITY_LIST)

// Changes are saved before they reach the store, so that the screen shows only saved places.

export const loadCurrentStoredLocation = (): WeatherThunk => async (dispatch) => {
  dispatch(setCurrentStoredLocationAction(await getCurrentLocationInLocalStorage()))
}

export const setCurrentStoredLocation =
  (location: WeatherLocation): WeatherThunk =>
  async (dispatch) => {
    await saveCurrentLocationInLocalStorage(location)
    dispatch(setCurrentStoredLocationAction(location))
  }

export const loadListOfPreviousLocations = (): WeatherThunk => async (dispatch) => {
  dispatch(setListOfPreviousLocationsAction(await getListOfPreviousLocationsInLocalStorage()))
}

export const setListOfPreviousLocations =
  (list: WeatherLocation[]): WeatherThunk =>
  async (dispatch) => {
    await savePreviousLocationsInLocalStorage(list)
    dispatch(setListOfPreviousLocationsAction(list))
  }

export const removePreviousLocation =
  (zip: string): WeatherThunk =>
  async (dispatch) => {
    const left = await stored.PREVIOUS_LOCATIONS.update(
      (list) => list?.filter((location) => location.zip !== zip) ?? null,
    )
    dispatch(setListOfPreviousLocationsAction(left))
  }
