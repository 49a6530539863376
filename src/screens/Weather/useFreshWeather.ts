import { useCallback, useState } from 'react'
import { useOnReturn } from '@/components/kit/useOnReturn'

/**
 * Loads the weather of a place whenever the reader opens the screen or returns to it. This sends no request while the
 * stored weather is fresh.
 */
export function useFreshWeather(zipCode: string, fetchWeatherData: (zip: string) => Promise<void>) {
  /** Whether the last attempt to load the weather has failed, by zip code. */
  const [failures, setFailures] = useState<Partial<Record<string, boolean>>>({})
  /** Zip code that the reader is refreshing. The reader may select another place before the response arrives. */
  const [refreshed, setRefreshed] = useState<string>()

  const renew = useCallback(async () => {
    const noteFailure = (hasFailed: boolean) =>
      setFailures((previous) => ({ ...previous, [zipCode]: hasFailed }))
    await fetchWeatherData(zipCode).then(
      () => noteFailure(false),
      () => noteFailure(true),
    )
  }, [zipCode, fetchWeatherData])
  useOnReturn(renew)

  const refresh = useCallback(async () => {
    setRefreshed(zipCode)
    await renew()
    setRefreshed((latest) => (latest === zipCode ? undefined : latest))
  }, [zipCode, renew])

  return { hasFailed: failures[zipCode] ?? false, refreshing: refreshed === zipCode, refresh }
}
