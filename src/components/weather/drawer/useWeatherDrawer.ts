import { useCallback, useMemo, useState } from 'react'
import { useWindowDimensions } from 'react-native'
import { useSharedValue, withTiming, type SharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import type { ForecastDay } from '@/data/weather'
import { useScreenChange } from '@/navigation'

const OPENING = { duration: 600 }
const CLOSING = { duration: 300 }

export type WeatherDrawerControls = {
  /** Day that the drawer shows. Undefined while the drawer is closed. */
  openedDay?: ForecastDay
  /** Distance in points between the drawer and its open position. */
  drawerPan: SharedValue<number>
  /** Value of `drawerPan` when the drawer is closed. */
  closedOffset: number
  open: (day: ForecastDay) => void
  /** Changes the day while the drawer is open. */
  turnTo: (day: ForecastDay) => void
  close: () => void
}

/** State of the weather drawer, for the screen that renders both the drawer and the list of days that opens it. */
export function useWeatherDrawer(): WeatherDrawerControls {
  const closedOffset = useWindowDimensions().height / 2
  const [openedDay, setOpenedDay] = useState<ForecastDay>()
  const drawerPan = useSharedValue(closedOffset)

  const open = useCallback(
    (day: ForecastDay) => {
      setOpenedDay(day)
      drawerPan.set(withTiming(0, OPENING))
    },
    [drawerPan],
  )
  // After the drawer has closed, its pages can still report a swipe. Ignore it, because it would open the drawer again.
  const turnTo = useCallback((day: ForecastDay) => setOpenedDay((last) => last && day), [])
  const close = useCallback(() => {
    const hide = () => setOpenedDay(undefined)
    drawerPan.set(
      withTiming(closedOffset, CLOSING, (finished) => {
        // Don't hide the drawer if the reader has dragged or reopened it during the animation.
        if (finished) scheduleOnRN(hide)
      }),
    )
  }, [drawerPan, closedOffset])
  useScreenChange(openedDay !== undefined, close)

  return useMemo(
    () => ({ openedDay, drawerPan, closedOffset, open, turnTo, close }),
    [openedDay, drawerPan, closedOffset, open, turnTo, close],
  )
}
