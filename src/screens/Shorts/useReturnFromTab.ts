import { useEffect, useEffectEvent, useRef } from 'react'
import { getRootState, SCREENS } from '@/navigation'

type RootState = ReturnType<typeof getRootState>

/** The name of the screen in front: among the tabs that of the tab, whatever it holds. */
export function getDestinationRouteName(state: RootState): string {
  const route = state?.routes[state.index]
  if (route?.name !== SCREENS.MAIN || route.state?.index === undefined) return route?.name ?? ''
  return route.state.routes[route.state.index]?.name ?? ''
}

/** After these the reader begins anew; from a story he comes back to his place. */
const OTHER_TABS: string[] = [SCREENS.WATCH, SCREENS.WEATHER, SCREENS.ME]

/** Calls `onReturn` when the reader comes back from another tab. */
export function useReturnFromTab(isFocused: boolean, onReturn: () => void) {
  const isAtOtherTab = useRef(false)
  const comeBack = useEffectEvent(onReturn)

  useEffect(() => {
    if (!isFocused) return
    if (isAtOtherTab.current) comeBack()
    return () => {
      isAtOtherTab.current = OTHER_TABS.includes(getDestinationRouteName(getRootState()))
    }
  }, [isFocused])
}
