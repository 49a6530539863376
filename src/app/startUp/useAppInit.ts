import { useCallback, useEffect, useState } from 'react'
import { ld } from '@/config'
import { selectAppInitComplete } from '@/data/extensions'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import {
  runTaboolaToAirshipPushMigrationIfNeeded,
  syncNotificationPermissionsFromOS,
} from '@/data/notifications'
import { applyWeatherWidgetDefault } from '@/data/weather'
import { appState, type AppStateName } from '@/platform/appState'
import type { InitialRouteName } from '../navigation'
import { attempt, attemptWithTimeout } from './attempt'
import { startUp } from './startUp'

export const openingListener = (onOpen: () => void) => (state: AppStateName) => {
  if (state === 'active') onOpen()
}

/**
 * Returns the function that runs start-up (`init`), the first screen that start-up has chosen, and whether start-up is
 * complete.
 */
export function useAppInit() {
  const dispatch = useAppDispatch()
  const initComplete = useAppSelector(selectAppInitComplete)
  const [initialRouteName, setInitialRouteName] = useState<InitialRouteName>()

  // A flag decides whether the feed shows the weather card by default. Apply the default again whenever flags change.
  useEffect(() => ld.onChange(() => void attempt(() => dispatch(applyWeatherWidgetDefault()))), [dispatch])

  // The reader may have changed the app's permissions while the app was in the background.
  useEffect(() => {
    if (!initComplete) return
    return appState.onChange(
      openingListener(async () => {
        await attemptWithTimeout(() => runTaboolaToAirshipPushMigrationIfNeeded(dispatch))
        await attempt(() => dispatch(syncNotificationPermissionsFromOS()))
      }),
    )
  }, [dispatch, initComplete])

  const init = useCallback(
    (isWindowOpen: () => boolean) => dispatch(startUp(setInitialRouteName, isWindowOpen)),
    [dispatch],
  )

  return { initialRouteName, init, initComplete }
}
