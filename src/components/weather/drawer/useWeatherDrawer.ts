import { useCallback, useMemo, useState } from 'react'
import { useWindowDimensions } from 'react-native'
import { useSharedValue, withTiming, type SharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

const OPENING = { duration: 600 }
const CLOSING = { duration: 300 }

export type WeatherDrawerControls = {
  /** The day on which the drawer was opened; none while it is closed. */
  openedDay?: number
  /** How far down the sheet stands from its resting place. */
  drawerPan: SharedValue<number>
  /** `drawerPan` of the closed sheet. */
  closedAt: number
  open: (day: number) => void
  close: () => void
}

/** The drawer's state, for the screen that owns both the drawer and the days that open it. */
export function useWeatherDrawer(): WeatherDrawerControls {
  const closedAt = useWindowDimensions().height / 2
  const [openedDay, setOpenedDay] = useState<number>()
  const drawerPan = useSharedValue(closedAt)

  const open = useCallback(
    (day: number) => {
      setOpenedDay(day)
      drawerPan.set(withTiming(0, OPENING))
    },
    [drawerPan],
  )
  const close = useCallback(() => {
    const hide = () => setOpenedDay(undefined)
    drawerPan.set(
      withTiming(closedAt, CLOSING, (finished) => {
        // Not if the sheet was caught, or opened again, on its way.
        if (finished) scheduleOnRN(hide)
      }),
    )
  }, [drawerPan, closedAt])

  return useMemo(
    () => ({ openedDay, drawerPan, closedAt, open, close }),
    [openedDay, drawerPan, closedAt, open, close],
  )
}
