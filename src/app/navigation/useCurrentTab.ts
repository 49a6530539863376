/*
 * Finds the selected tab by its name in the navigation state. The name is a string, so
 * `useSyncExternalStore` ignores navigation events that leave it unchanged.
 */
import { useSyncExternalStore } from 'react'
import { getRootState, navigationRef, SCREENS } from '@/navigation'
import { useBottomTabs, type BottomTab } from './bottomTabs'

export const subscribeToNavigation = (listener: () => void) => navigationRef.addListener('state', listener)

/** Name of the selected tab, even while another screen covers the tabs. */
export function getCurrentTabName() {
  const state = getRootState()?.routes.find(({ name }) => name === SCREENS.MAIN)?.state
  // A state without an index counts as showing its first tab.
  return state?.routes[state.index ?? 0]?.name
}

export function useCurrentTab(): BottomTab | undefined {
  const tabs = useBottomTabs()
  const name = useSyncExternalStore(subscribeToNavigation, getCurrentTabName)
  return tabs.find(({ screenID }) => screenID === name)
}
