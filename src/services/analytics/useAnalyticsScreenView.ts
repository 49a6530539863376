import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useRef } from 'react'
import { selectPropertyConfigId } from '@/config'
import type { AnalyticsParams } from '@/platform/analytics'
import { crashReporter } from '@/platform/crashReporter'
import { getAnalytics4 } from './Analytics'
import { Events4 } from './catalogs'

/**
 * What an event tells; `station` and `screen` are the build's and the screen type when absent. The station is null for a
 * page that belongs to none.
 */
export type ScreenView = AnalyticsParams & { screen_type: string }

type Options = {
  /** The line in the crash reporter's log: the screen type when absent, none when empty. */
  logLine?: string
  /** Leaves out the event, but not the line, of later returns to a screen that tells the same. */
  isOnce?: boolean
}

/** Logs one view at once. */
export function logScreenView({ screen_class, station = selectPropertyConfigId(), ...params }: ScreenView) {
  void getAnalytics4().logEvent(
    Events4.ScreenView,
    { ...(station && { station }), screen: params.screen_type, ...params },
    { screen_class },
  )
}

/**
 * Logs a view each time the screen comes into focus, and when what it tells changes while it is there.
 * Nothing is logged for as long as there is nothing to tell.
 */
export function useAnalyticsScreenView(
  view: ScreenView | undefined,
  { logLine, isOnce = false }: Options = {},
) {
  // Absent on the splash screen, which shows before there are routes.
  const navigation = useContext(NavigationContext)
  const content = view && JSON.stringify(view)
  const lastLogged = useRef<string>(undefined)

  useEffect(() => {
    if (!content) return
    let isSeen = false
    const see = () => {
      if (isSeen) return
      isSeen = true
      const view = JSON.parse(content) as ScreenView
      const line = logLine ?? view.screen_type
      if (line) crashReporter().log(line)
      if (isOnce && lastLogged.current === content) return
      lastLogged.current = content
      logScreenView(view)
    }
    if (!navigation || navigation.isFocused()) see()
    const stopFocus = navigation?.addListener('focus', see)
    const stopBlur = navigation?.addListener('blur', () => {
      isSeen = false
    })
    return () => {
      stopFocus?.()
      stopBlur?.()
    }
  }, [navigation, content, logLine, isOnce])
}
