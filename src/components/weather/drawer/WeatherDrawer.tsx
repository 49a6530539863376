/*
 * Shows the opened day in a sheet that slides over the weather screen. The state comes in through
 * the controls of `useWeatherDrawer`: `openedDay` decides whether anything is rendered and which
 * page is current, and the shared value `drawerPan` moves the sheet and fades the dimming with it.
 * The drag gesture writes to `drawerPan` directly, so dragging needs no render. Closing goes
 * through `close`, which clears `openedDay` only when its animation has finished, so the sheet
 * stays mounted while it slides away.
 */
import { useEffect, useMemo } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { PHONE_START_HEIGHT, TABLET_START_HEIGHT } from '@/components/alerts/alertsHeight'
import { useHidePrompts } from '@/components/kit/prompts'
import { useDeviceInfo } from '@/components/kit/useDeviceInfo'
import { useAlerts } from '@/data/alerts'
import type { ForecastDay } from '@/data/weather'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'
import { DAYS_SHOWN } from '../daysShown'
import { DayPager, SHEET_HEIGHT } from './DayPager'
import type { WeatherDrawerControls } from './useWeatherDrawer'

const SNAPPING_BACK = { duration: 200 }

type WeatherDrawerProps = WeatherDrawerControls & {
  data: ForecastDay[]
  theme: ApplicationTheme['weatherScreen']['weatherDrawer']
}

/** Bottom sheet with a page for each day. The screen behind it is dimmed. */
export function WeatherDrawer({ data, theme, ...controls }: WeatherDrawerProps) {
  const { openedDay, turnTo, drawerPan, closedOffset, close } = controls
  const days = useMemo(() => data.slice(0, DAYS_SHOWN), [data])
  // New weather can start with another day, so the opened day is found by its date.
  const page = days.findIndex(
    ({ dayOfWeek, dateString }) => dayOfWeek === openedDay?.dayOfWeek && dateString === openedDay?.dateString,
  )
  // True when the opened day has dropped out of the data. The drawer then renders nothing at once,
  // but `close` must still run to clear `openedDay`. Otherwise the prompts would stay hidden, and
  // the drawer would reappear if the day came back.
  const isOver = openedDay !== undefined && page === -1
  useEffect(() => {
    if (isOver) close()
  }, [isOver, close])
  const { isVisible: hasAlerts } = useAlerts()
  const { isTablet } = useDeviceInfo()
  useHidePrompts(openedDay !== undefined)
  const alertsHeight = isTablet ? TABLET_START_HEIGHT : PHONE_START_HEIGHT

  // Value of `drawerPan` when the drag begins. Adding the translation to it lets the reader catch
  // a sheet that is still moving, without a jump to 0.
  const start = useSharedValue(0)
  // The sheet can't be dragged above its open position, because the offset stays at 0 or more.
  // With a `closedOffset` of 400, a release at 201 closes the drawer and a release at 200 lets it
  // snap back. The callbacks run on the UI thread, so `close`, which belongs to the React Native
  // runtime, has to be scheduled there.
  const drag = useMemo(
    () =>
      Gesture.Pan()
        .onStart(() => start.set(drawerPan.get()))
        .onUpdate(({ translationY }) => drawerPan.set(Math.max(0, start.get() + translationY)))
        .onEnd(() => {
          // Close the drawer if the reader has dragged it more than halfway to its closed position.
          if (drawerPan.get() > closedOffset / 2) scheduleOnRN(close)
          else drawerPan.set(withTiming(0, SNAPPING_BACK))
        }),
    [start, drawerPan, closedOffset, close],
  )
  const position = useAnimatedStyle(() => ({ transform: [{ translateY: drawerPan.get() }] }))
  // Fades in step with the sheet: 0.7 when open, 0.35 halfway and 0 when closed. Clamping keeps
  // the opacity at 0 if the sheet is dragged further down.
  const dimming = useAnimatedStyle(() => ({
    opacity: interpolate(drawerPan.get(), [0, closedOffset], [0.7, 0], 'clamp'),
  }))

  // This return has to stay below the hooks, which must run in the same order on each render. It
  // also covers the closed drawer, for which no day matches.
  if (page === -1) return null
  return (
    <View style={[styles.layer, hasAlerts && { bottom: alertsHeight }]} testID="weather-drawer">
      <Animated.View style={[styles.dimming, dimming]} />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Close"
        style={styles.above}
        testID="weather-drawer/close"
        onPress={close}
      />
      <Animated.View style={[styles.sheet, position]}>
        <DayPager days={days} page={page} onTurn={turnTo} theme={theme} />
        <GestureDetector gesture={drag}>
          <View style={styles.dragStrip} testID="weather-drawer/drag-strip">
            <View style={styles.grabBar} />
          </View>
        </GestureDetector>
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', zIndex: 20 },
  dimming: { ...StyleSheet.absoluteFill, backgroundColor: 'black' },
  // Area above the sheet, where a press closes the drawer. On a small screen, the sheet shrinks to make room for this
  // area.
  above: { flexGrow: 1, minHeight: 48 },
  sheet: {
    height: SHEET_HEIGHT,
    flexShrink: 1,
    borderTopLeftRadius: 6,
    borderTopRightRadius: 6,
    overflow: 'hidden',
  },
  dragStrip: { position: 'absolute', top: 0, width: '100%', height: 94, paddingTop: 10 },
  grabBar: { alignSelf: 'center', width: 20, height: 4, borderRadius: 2, backgroundColor: 'white' },
})
