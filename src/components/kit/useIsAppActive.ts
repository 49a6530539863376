import { useSyncExternalStore } from 'react'
import { appState } from '@/platform/appState'

const isActive = () => appState.current() === 'active'

/** Whether the reader has the app in front. */
export const useIsAppActive = () => useSyncExternalStore(appState.onChange, isActive)
