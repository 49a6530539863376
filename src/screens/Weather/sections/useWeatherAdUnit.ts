/*
 * Derives the weather ad unit from the configured navigation path, with '/weather' in place of a
 * missing or empty path.
 */
import { selectNavigationPath } from '@/config'
import { useAdUnit } from '@/data/ads'
import { useAppSelector } from '@/data/hooks'

const selectWeatherPath = () => selectNavigationPath('weather')

export function useWeatherAdUnit() {
  const navigationPath = useAppSelector(selectWeatherPath)
  return { navigationPath, adUnit: useAdUnit({ path: navigationPath || '/weather' }) }
}
