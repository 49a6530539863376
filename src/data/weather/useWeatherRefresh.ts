import { useEffect } from 'react'
import { selectPropertyConfigLocationZip } from '@/config'
import { appState } from '@/platform/appState'
import { useAppDispatch } from '../hooks'
import { retryEvents } from '../connection/retryEvents'
import { fetchWeatherData } from './fetchWeatherData'

const MINUTE_MS = 60_000

/**
 * Requests new weather on any screen when the old weather has expired. Checks every minute while the app is in the
 * foreground, and when the reader returns to the app or the network connection returns.
 */
export function useWeatherRefresh() {
  const dispatch = useAppDispatch()
  useEffect(() => {
    const refresh = () => {
      // Ignore failures, because the next refresh tries again. `fetchWeatherData` also loads the place that the reader
      // has chosen.
      dispatch(fetchWeatherData(selectPropertyConfigLocationZip())).catch(() => {})
    }
    const timer = setInterval(() => appState.current() === 'active' && refresh(), MINUTE_MS)
    const stopListening = retryEvents.listen(refresh)
    return () => {
      clearInterval(timer)
      stopListening()
    }
  }, [dispatch])
}
