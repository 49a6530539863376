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
 * Returning from one of these tabs counts as a new visit. Returning from a story does not, so the reader keeps their
 * place.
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
