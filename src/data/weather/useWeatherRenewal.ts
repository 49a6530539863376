import { useEffect } from 'react'
import { selectPropertyConfigLocationZip } from '@/config'
import { appState } from '@/platform/appState'
import { useAppDispatch } from '../hooks'
import { retryMoments } from '../connection/retryMoments'
import { fetchWeatherData } from './fetchWeatherData'

const MINUTE_MS = 60_000

/**
 * Renews what is older than its hour, wherever it is shown: while the app is in front, and when the reader or the
 * network comes back.
 */
export function useWeatherRenewal() {
  const dispatch = useAppDispatch()
  useEffect(() => {
    const renew = () => {
      // What fails stays as it is until the next time. The chosen place comes along with the station's.
      dispatch(fetchWeatherData(selectPropertyConfigLocationZip())).catch(() => {})
    }
    const timer = setInterval(() => appState.current() === 'active' && renew(), MINUTE_MS)
    const stopListening = retryMoments.onMoment(renew)
    return () => {
      clearInterval(timer)
      stopListening()
    }
  }, [dispatch])
}
