/*
 * Supplies the splash screen with station data, theme, weather state and dispatching callbacks.
 * The screen starts the weather request and opens the gate through these callbacks, and the
 * results come back to it through the selectors.
 */
import { useCallback } from 'react'
import {
  selectAdUnit,
  selectPropertyConfigId,
  selectPropertyConfigLocationZip,
  selectSplashLogoImageFilename,
} from '@/config'
import { setSplashAdRendered } from '@/data/extensions'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { setPpid } from '@/data/ppid'
import { selectSplashScreenThemeConfig } from '@/data/theme'
import {
  fetchWeatherData,
  selectCity,
  selectCurrentStoredLocation,
  selectIsFetchingWeather,
  selectStationDefaultZipWeatherData,
} from '@/data/weather'
import { SplashScreen } from './SplashScreen'
import { getSplashLogo } from './SvgActive'

export function ConnectedSplashScreen() {
  const dispatch = useAppDispatch()
  const station = selectPropertyConfigId()
  const location = useAppSelector(selectCurrentStoredLocation)

  // The callbacks are memoized because the splash screen's timer effect depends on `openGate`. A
  // new function on each render would restart the ad timeout each time. The zip code falls back
  // with `||`, so an empty stored zip also gives way to the station's own.
  return (
    <SplashScreen
      station={station}
      zipCode={location?.zip || selectPropertyConfigLocationZip()}
      stationCity={selectCity(useAppSelector(selectStationDefaultZipWeatherData))}
      isFetchingWeather={useAppSelector(selectIsFetchingWeather)}
      adUnit={useAppSelector(() => selectAdUnit(station, { section: 'Splash' }))}
      hasPromoImage={useAppSelector(selectSplashLogoImageFilename) !== ''}
      theme={useAppSelector(selectSplashScreenThemeConfig)}
      splashLogo={getSplashLogo()}
      fetchWeather={useCallback((zipCode) => dispatch(fetchWeatherData(zipCode)), [dispatch])}
      setPpid={useCallback((ppid) => dispatch(setPpid(ppid)), [dispatch])}
      openGate={useCallback(() => dispatch(setSplashAdRendered(true)), [dispatch])}
    />
  )
}
