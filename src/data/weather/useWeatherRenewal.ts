import { useEffect } from 'react'
import { selectPropertyConfigLocationZip } from '@/config'
import { useAppDispatch } from '../hooks'
import { retryMoments } from '../retryMoments'
import { fetchWeatherData } from './fetchWeatherData'

/** Renews what is older than its hour, wherever it is shown, when the reader or the network comes back. */
export function useWeatherRenewal() {
  const dispatch = useAppDispatch()
  useEffect(
    () =>
      retryMoments.onMoment(() => {
        // What fails stays as it is until the next moment. The chosen place comes along with the station's.
        dispatch(fetchWeatherData(selectPropertyConfigLocationZip())).catch(() => {})
      }),
    [dispatch],
  )
}
