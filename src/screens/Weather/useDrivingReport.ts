import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { selectPropertyConfigId } from '@/config'
import { SCREENS } from '@/navigation'
import { Events4, getAnalytics4 } from '@/services/analytics'

/**
 * Returns a function that logs a view of the driving card. It logs only one view per visit to the screen, even if the
 * card becomes visible several times.
 */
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
