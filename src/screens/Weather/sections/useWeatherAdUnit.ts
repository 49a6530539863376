import { selectNavigationPath, useFlag } from '@/config'
import { useAdUnit } from '@/data/ads'

const selectWeatherPath = () => selectNavigationPath('weather')

/** Where the weather stands on the station's site, and the ad unit of that page. */
export function useWeatherAdUnit() {
  const navigationPath = useFlag(selectWeatherPath)
  return { navigationPath, adUnit: useAdUnit({ path: navigationPath || '/weather' }) }
}
