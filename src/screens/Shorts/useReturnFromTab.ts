import { useEffect, useEffectEvent, useRef } from 'react'
import { getRootState, SCREENS } from '@/navigation'

type RootState = ReturnType<typeof getRootState>

/**
 * Name of the visible screen. If the tabs are visible, returns the name of the selected tab, even if another screen is
 * open inside that tab.
 */
export function getDestinationRouteName(state: RootState): string {
  const route = state?.routes[state.index]
  if (route?.name !== SCREENS.MAIN || route.state?.index === undefined) return route?.name ?? ''
  return route.state.routes[route.state.index]?.name ?? ''
}

/**
 * `onReturn` is called when the reader returns from one of these tabs. It is not called after a story, so that the
 * reader keeps their place in the shorts.
 */
const OTHER_TABS: string[] = [SCREENS.WATCH, SCREENS.WEATHER, SCREENS.ME]

export function useReturnFromTab(isFocused: boolean, onReturn: () => void) {
  const isAtOtherTab = useRef(false)
  const handleReturn = useEffectEvent(onReturn)

  useEffect(() => {
    if (!isFocused) return
    if (isAtOtherTab.current) handleReturn()
    return () => {
      isAtOtherTab.current = OTHER_TABS.includes(getDestinationRouteName(getRootState()))
    }
  }, [isFocused])
}
