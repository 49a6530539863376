import { useSyncExternalStore } from 'react'
import { appState } from '@/platform/appState'

/**
 * Works a story's age out again when the reader comes back to the app, where "5m" may have stood for hours.
 * Only a card whose text has changed is drawn anew.
 */
export const useFreshAge = <Age extends string | undefined>(getAge: () => Age) =>
  useSyncExternalStore(appState.onChange, getAge)
