/*
 * Tells a component whether the app is active, and renders it again when that changes.
 */
import { useSyncExternalStore } from 'react'
import { appState } from '@/platform/appState'

const isActive = () => appState.current() === 'active'

export const useIsAppActive = () => useSyncExternalStore(appState.onChange, isActive)
