import { selectNavigationPath } from '@/config'
import { useAdUnit } from '@/data/ads'
import { useAppSelector } from '@/data/hooks'

const selectWeatherPath = () => selectNavigationPath('weather')

/** Path of the weather page on the station's site, and the ad unit of that page. */
export function useWeatherAdUnit() {
  const navigationPath = useAppSelector(selectWeatherPath)
  return { navigationPath, adUnit: useAdUnit({ path: navigationPath || '/weather' }) }
}
