import { useEffect } from 'react'
import { selectPropertyConfigLocationZip } from '@/config'
import { appState } from '@/platform/appState'
import { useAppDispatch } from '../hooks'
import { retryEvents } from '../connection/retryEvents'
import { fetchWeatherData } from './fetchWeatherData'

const MINUTE_MS = 60_000

/**
 * Renews expired weather on all screens: every minute while the app is in the foreground, and when the reader or the
 * network returns.
 */
export function useWeatherRefresh() {
  const dispatch = useAppDispatch()
  useEffect(() => {
    const refresh = () => {
      // A failed request is repeated the next time. The fetch also renews the place that the reader has chosen.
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
