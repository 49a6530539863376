import { useCallback, useState } from 'react'
import { useOnReturn } from '@/components/kit/useOnReturn'

/**
 * Loads the weather of a place when the reader opens or returns to the screen, unless the stored weather is fresh.
 * `refresh` always requests new weather.
 */
export function useFreshWeather(
  zipCode: string,
  fetchWeatherData: (zip: string, isRefresh?: boolean) => Promise<void>,
) {
  /** Whether the last attempt to load the weather has failed, by zip code. */
  const [failures, setFailures] = useState<Partial<Record<string, boolean>>>({})
  /**
   * Zip code whose weather the reader is refreshing. The reader may select another place before the response arrives.
   */
  const [refreshingZip, setRefreshingZip] = useState<string>()

  const load = useCallback(
    async (isRefresh = false) => {
      const setHasFailed = (hasFailed: boolean) =>
        setFailures((previous) => ({ ...previous, [zipCode]: hasFailed }))
      await fetchWeatherData(zipCode, isRefresh).then(
        () => setHasFailed(false),
        () => setHasFailed(true),
      )
    },
    [zipCode, fetchWeatherData],
  )
  useOnReturn(load)

  const refresh = useCallback(async () => {
    setRefreshingZip(zipCode)
    await load(true)
    setRefreshingZip((latest) => (latest === zipCode ? undefined : latest))
  }, [zipCode, load])

  return { hasFailed: failures[zipCode] ?? false, refreshing: refreshingZip === zipCode, refresh }
}
