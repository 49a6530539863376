import { useSyncExternalStore } from 'react'
import { appState } from '@/platform/appState'

const isActive = () => appState.current() === 'active'

/** Whether the app is in the foreground. */
export const useIsAppActive = () => useSyncExternalStore(appState.onChange, isActive)
