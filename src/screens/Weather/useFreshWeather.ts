import { useCallback, useState } from 'react'
import { useOnReturn } from '@/components/kit/useOnReturn'

/**
 * Has the weather of a place fetched whenever the reader comes to it. While the stored one is fresh, that
 * costs no request.
 */
export function useFreshWeather(zipCode: string, fetchWeatherData: (zip: string) => Promise<void>) {
  /** Places for which the last attempt brought nothing. */
  const [failures, setFailures] = useState<Partial<Record<string, boolean>>>({})
  /** The place that the reader has renewed: another one may be chosen before its answer comes. */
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
