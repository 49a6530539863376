/*
 * Connects the place search screen to the store, the configuration and navigation. On mount it
 * empties the found places and loads the stored ones; the screen then gets its lists from the
 * store and sends searches, choices and removals back as actions. Storage actions swallow their
 * failures, whereas the search actions return their promises, so that the screen can follow their
 * outcome.
 */
import { useCallback, useEffect, useMemo } from 'react'
import {
  selectPropertyConfigLocation,
  selectPropertyConfigSiteSlug,
  selectWeatherZipcodeService,
} from '@/config'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { selectWeatherSearchScreenTheme } from '@/data/theme'
import {
  clearAutoCompleteCityList,
  fetchAutocompleteCityList,
  fetchWeatherDataFromZipCode,
  loadCurrentStoredLocation,
  loadListOfPreviousLocations,
  removePreviousLocation,
  selectAutocompleteCityList,
  selectCity,
  selectPreviousStoredLocations,
  selectStateAbbreviation,
  selectStationDefaultZipWeatherData,
  setCurrentStoredLocation,
  setListOfPreviousLocations,
  type WeatherLocation,
  type WeatherThunk,
} from '@/data/weather'
import { useAppNavigation } from '@/navigation'
import { addToRecentPlaces } from './addToRecentPlaces'
import { WeatherSearchScreen } from './WeatherSearchScreen'

const LIMIT = 25
/**
 * One shared array, so that an empty list keeps its identity between renders.
 */
const NO_PLACES: WeatherLocation[] = []

/** The station's place. Until its weather has loaded, the name comes from the build's configuration. */
function useStationPlace(): WeatherLocation {
  const { zip, city } = selectPropertyConfigLocation()
  // Returns a string, so store changes that leave the title alone cause no render here. The filter
  // drops a missing state, which gives 'Port Haskell' and not 'Port Haskell, '.
  const title = useAppSelector((state) => {
    const record = selectStationDefaultZipWeatherData(state)
    return [selectCity(record) || city, selectStateAbbreviation(record)].filter(Boolean).join(', ')
  })
  // `addToRecentPlaces` recognizes the station's place by identity, so rows must hand this very
  // object to `choose`, not a copy.
  return useMemo(() => ({ title, zip }), [title, zip])
}

/** Lets the reader choose the place whose weather is shown. */
export function ConnectedWeatherSearchScreen() {
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation()
  const service = useAppSelector(selectWeatherZipcodeService)
  const siteSlug = selectPropertyConfigSiteSlug()
  const stationPlace = useStationPlace()
  const recentPlaces = useAppSelector(selectPreviousStoredLocations) ?? NO_PLACES
  const clear = useCallback(() => void dispatch(clearAutoCompleteCityList()), [dispatch])
  /** Runs an action that reads or writes the device's storage. If the action fails, the screen stays as it is. */
  const run = useCallback((action: WeatherThunk) => void dispatch(action).catch(() => {}), [dispatch])

  useEffect(() => {
    // Found places live in the store, so results of an earlier visit could otherwise still be
    // listed.
    clear()
    run(loadCurrentStoredLocation())
    run(loadListOfPreviousLocations())
  }, [clear, run])

  // Waits for each storage action before the next step. If one rejects, the steps after it are
  // skipped and the screen stays open, but a current place that was already set is not taken back.
  const choose = (place: WeatherLocation) =>
    run(async (dispatch) => {
      await dispatch(setCurrentStoredLocation(place))
      await dispatch(setListOfPreviousLocations(addToRecentPlaces(place, recentPlaces, stationPlace)))
      clear()
      // A second tap or the close button may already have closed this screen.
      if (navigation.isFocused()) navigation.goBack()
    })

  return (
    <WeatherSearchScreen
      theme={useAppSelector(selectWeatherSearchScreenTheme)}
      stationPlace={stationPlace}
      recentPlaces={recentPlaces}
      foundPlaces={useAppSelector(selectAutocompleteCityList)?.payload ?? NO_PLACES}
      clear={clear}
      searchCity={(text) => dispatch(fetchAutocompleteCityList(service, text, siteSlug, LIMIT))}
      searchZipCode={(zipCode) => dispatch(fetchWeatherDataFromZipCode(service, zipCode, siteSlug, LIMIT))}
      choose={choose}
      remove={(zip) => run(removePreviousLocation(zip))}
    />
  )
}
