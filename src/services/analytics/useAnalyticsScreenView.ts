import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useRef } from 'react'
import { selectPropertyConfigId } from '@/config'
import type { AnalyticsParams } from '@/platform/analytics'
import { crashReporter } from '@/platform/crashReporter'
import { getAnalytics4 } from './Analytics'
import { Events4 } from './catalogs'

/**
 * Parameters of a screen view event. `screen` defaults to `screen_type`, and `station` to the station of the build. Set
 * `station` to null for a page that belongs to no station.
 */
export type ScreenView = AnalyticsParams & { screen_type: string }

type Options = {
  /** Line in the crash reporter's log. Defaults to `screen_type`. If empty, no line is written. */
  logLine?: string
  /** Whether to skip the event, but not the log line, when the reader returns and the parameters are the same. */
  isOnce?: boolean
}

/** Logs a single view immediately. Most screens use `useAnalyticsScreenView` instead. */
export function logScreenView({ screen_class, station = selectPropertyConfigId(), ...params }: ScreenView) {
  void getAnalytics4().logEvent(
    Events4.ScreenView,
    { ...(station && { station }), screen: params.screen_type, ...params },
    { screen_class },
  )
}

/**
 * Logs a view each time the screen gets the focus, and when the parameters change while it has the focus. Logs nothing
 * while `view` is undefined.
 */
export function useAnalyticsScreenView(
  view: ScreenView | undefined,
  { logLine, isOnce = false }: Options = {},
) {
  // Undefined on the splash screen, which is shown before there are any routes.
  const navigation = useContext(NavigationContext)
  const content = view && JSON.stringify(view)
  const lastLogged = useRef<string>(undefined)

  useEffect(() => {
    if (!content) return
    let isLogged = false
    const handleFocus = () => {
      if (isLogged) return
      isLogged = true
      const view = JSON.parse(content) as ScreenView
      const line = logLine ?? view.screen_type
      if (line) crashReporter().log(line)
      if (isOnce && lastLogged.current === content) return
      lastLogged.current = content
      logScreenView(view)
    }
    if (!navigation || navigation.isFocused()) handleFocus()
    const stopFocus = navigation?.addListener('focus', handleFocus)
    const stopBlur = navigation?.addListener('blur', () => {
      isLogged = false
    })
    return () => {
      stopFocus?.()
      stopBlur?.()
    }
  }, [navigation, content, logLine, isOnce])
}
