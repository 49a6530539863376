import { useEffect, useEffectEvent, useRef } from 'react'
import { getRootState, SCREENS } from '@/navigation'

type RootState = ReturnType<typeof getRootState>

/**
 * Name of the visible screen. While the tabs are visible, the name of the selected tab, whatever screen is open inside
 * it.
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

/** Calls `onReturn` when the reader returns from another tab. */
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
