import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { selectPropertyConfigId } from '@/config'
import { SCREENS } from '@/navigation'
import { Events4, getAnalytics4 } from '@/services/analytics'

/** Logs that the reader sees the driving card: once a visit to the screen, though the card can go and come back. */
export function useDrivingReport() {
  const isLogged = useRef(false)
  useFocusEffect(
    useCallback(
      () => () => {
        isLogged.current = false
      },
      [],
    ),
  )
  return useCallback(() => {
    if (isLogged.current) return
    isLogged.current = true
    void getAnalytics4().logEvent(Events4.NhtsaWeatherWidgetVisibility, {
      station: selectPropertyConfigId(),
      screen: SCREENS.WEATHER,
      screen_type: SCREENS.WEATHER,
    })
  }, [])
}
