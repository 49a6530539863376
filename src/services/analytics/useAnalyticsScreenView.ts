import { useCallback, useState } from 'react'
import { useFocusEffect } from '@react-navigation/native'
import { selectPropertyConfigId } from '@/config'
import type { AnalyticsParams } from '@/platform/analytics'
import { crashReporter } from '@/platform/crashReporter'
import { getAnalytics4 } from './Analytics'
import { Events4 } from './catalogs'

const NOTHING: AnalyticsParams = {}

/**
 * Logs a view each time the screen comes into focus, and when what it tells changes while it is there.
 * Pass the same `extra` record for as long as its content is the same.
 */
export function useAnalyticsScreenView(
  screenType: string,
  screenName: string,
  screenClass: string | undefined,
  extra: AnalyticsParams = NOTHING,
) {
  const [station] = useState(selectPropertyConfigId)
  useFocusEffect(
    useCallback(() => {
      crashReporter().log(screenType)
      void getAnalytics4().logEvent(
        Events4.ScreenView,
        { station, screen_type: screenType, screen: screenType },
        { screen_name: screenName, screen_class: screenClass, ...extra },
      )
    }, [station, screenType, screenName, screenClass, extra]),
  )
}
