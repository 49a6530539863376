import { selectNavigationPath } from '@/config'
import { useAdUnit } from '@/data/ads'
import { useAppSelector } from '@/data/hooks'

const selectWeatherPath = () => selectNavigationPath('weather')

/** Where the weather stands on the station's site, and the ad unit of that page. */
export function useWeatherAdUnit() {
  const navigationPath = useAppSelector(selectWeatherPath)
  return { navigationPath, adUnit: useAdUnit({ path: navigationPath || '/weather' }) }
}
