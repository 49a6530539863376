/*
 * Reports the app's state and its changes through React Native's `AppState`.
 */
import { AppState, type AppStateStatus } from 'react-native'
import type { AppStateName, AppStateSource } from './types'

export type { AppStateName }

/**
 * Any other status, such as `unknown`, counts as `inactive`, so listeners never see more than
 * three names.
 */
const nameOf = (status: AppStateStatus): AppStateName =>
  status === 'active' || status === 'background' ? status : 'inactive'

export const appState: AppStateSource = {
  current: () => nameOf(AppState.currentState),
  onChange(listener) {
    const subscription = AppState.addEventListener('change', (status) => listener(nameOf(status)))
    return () => subscription.remove()
  },
}
