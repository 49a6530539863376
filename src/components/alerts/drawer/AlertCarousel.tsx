/*
 * Lays out the drawer's content: backgrounds, handle, a card for each alert, the × button and the
 * counter. `useCarousel` supplies the position and the index of the alert in front, and the colors
 * of the controls follow from that alert. One effect brings new alerts to the front and records
 * them in the store as known. Another notes when an alert appears, so that `dismiss` can ignore
 * taps that come too early.
 */
import { useEffect, useEffectEvent, useMemo, useRef } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import type { SharedValue } from 'react-native-reanimated'
import { OpenedContext } from '@/components/kit/BrakmontImage'
import { AlertTypes } from '@/config'
import { addKnownAlerts, selectKnownAlerts } from '@/data/alerts'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { selectAlertsDrawerTheme } from '@/data/theme'
import { announce } from '@/platform/screenReader'
import { AlertCounter } from './AlertCounter'
import { AlertItem } from './AlertItem'
import { haveSettled } from './haveSettled'
import { DismissButton } from './DismissButton'
import { DrawerBackground } from './DrawerBackground'
import { DrawerHandle } from './DrawerHandle'
import { CARD_TOP, type DrawerHeights } from './getDrawerHeights'
import { hasFocusInside } from './shouldPauseAlerts'
import { useCarousel } from './useCarousel'
import type { DrawerAlert } from './useDrawerAlerts'

/** When an alert appears, taps on × are ignored for this time. They were meant for what was there before. */
const DISMISS_DELAY_MS = 500

type AlertCarouselProps = {
  alerts: DrawerAlert[]
  openness: SharedValue<number>
  /**
   * Only read here, to keep the current alert in place under the reader's finger.
   */
  isTouched: SharedValue<boolean>
  isExpanded: boolean
  setIsExpanded(isExpanded: boolean): void
  isFocused: boolean
  onDismiss(uuid: string): void
  heights: DrawerHeights
  /**
   * Gets the height of a card after layout. The drawer keeps the tallest one and computes
   * `heights` from it.
   */
  onCardLayout(height: number): void
  avoidNavBar: boolean
}

/** Content of the drawer. Shows one alert at a time, each with its own background. */
export function AlertCarousel({
  alerts,
  openness,
  isTouched,
  isExpanded,
  setIsExpanded,
  isFocused,
  onDismiss,
  heights,
  onCardLayout,
  avoidNavBar,
}: AlertCarouselProps) {
  const theme = useAppSelector(selectAlertsDrawerTheme)
  const { width } = useWindowDimensions()
  const total = alerts.length
  // Pages are identified by uuid, and the list is memoized so that it changes only with `alerts`.
  // Autoplay rests while the drawer is expanded or another screen has the focus.
  const { position, loopStart, index, movement, swipe, turnTo, turnToNext } = useCarousel({
    pages: useMemo(() => alerts.map(({ uuid }) => uuid), [alerts]),
    pageWidth: width,
    isAutoplaying: isFocused && !isExpanded,
  })
  // Needs at least one alert, otherwise the next line would throw. `AlertsDrawer` ensures this by
  // rendering nothing for an empty list.
  const current = alerts[index]!
  const isSchoolAlert = current.alertType === AlertTypes.SCHOOL_CLOSURE
  const hasCounter = total > 1
  // Announces the title at the index that `turnToNext` returns, because `current` still is the
  // previous alert at this moment.
  const showNextAlert = () => announce(alerts[turnToNext()]!.title)
  const dispatch = useAppDispatch()
  const known = useAppSelector(selectKnownAlerts)
  /**
   * Brings a new alert to the front and announces it to screen readers. While another screen covers the drawer, the
   * announcement waits until the reader returns.
   */
  const showNew = useEffectEvent(() => {
    // While `known` is null or undefined, every alert counts as new.
    const newAlerts = alerts.filter(({ uuid }) => !known?.includes(uuid))
    if (newAlerts.length === 0) return
    if (isFocused) {
      // Once they are known, the next run skips these alerts. Doing this without focus would lose
      // the announcement, because the run after the reader's return would find nothing new.
      dispatch(addKnownAlerts(newAlerts.map(({ uuid }) => uuid)))
      newAlerts.forEach(({ title }) => announce(title))
    }
    // While the reader touches the drawer, or a button in the drawer has focus, the current alert stays in front.
    if (movement || isTouched.get() || hasFocusInside()) return
    // Only the first new alert moves to the front. With alerts A, B and C of which A is known, B
    // and C are both announced, but the drawer turns to index 1.
    turnTo(alerts.indexOf(newAlerts[0]!))
  })
  // `showNew` is an effect event, so it reads the latest `known` and `movement` without running
  // again when they change. In particular, its own dispatch doesn't trigger it.
  useEffect(() => showNew(), [alerts, isFocused])

  // Starts at -Infinity, so that the time since then exceeds the delay until an appearance has
  // been noted.
  const appearedAt = useRef(-Infinity)
  const handleAppearance = useEffectEvent(() => {
    // A reader who has swiped to the alert expects it.
    if (movement !== 'swipe') appearedAt.current = performance.now()
  })
  useEffect(() => handleAppearance(), [current.uuid, isFocused])
  // Works only when pages and drawer are both at rest. If an alert appears at 1000 ms without a
  // swipe, a tap at 1300 is ignored and a tap at 1500 dismisses it.
  const dismiss = () => {
    if (!haveSettled(position, openness)) return
    if (performance.now() - appearedAt.current >= DISMISS_DELAY_MS) onDismiss(current.uuid)
  }

  // The uuid as key lets each card keep its state when another alert is dismissed. With a single
  // alert, the handle gets no `onNext` and the counter is left out.
  return (
    <OpenedContext value={isExpanded}>
      <DrawerBackground alerts={alerts} loopStart={loopStart} position={position} openness={openness} />
      <DrawerHandle
        color={isSchoolAlert ? theme.schoolAlertTextColor : 'white'}
        isExpanded={isExpanded}
        onPress={() => haveSettled(openness) && setIsExpanded(!isExpanded)}
        onNext={hasCounter ? showNextAlert : undefined}
      />
      <GestureDetector gesture={swipe}>
        <View style={styles.pages}>
          {alerts.map((alert, at) => (
            <AlertItem
              key={alert.uuid}
              alert={alert}
              page={loopStart + at}
              total={total}
              position={position}
              openness={openness}
              isInFront={at === index}
              isExpanded={isExpanded}
              theme={theme}
              maxCardHeight={heights.cardRoom}
              onLayout={onCardLayout}
              setIsExpanded={setIsExpanded}
            />
          ))}
        </View>
      </GestureDetector>
      <DismissButton
        color={isSchoolAlert && !isExpanded ? theme.schoolAlertTextColor : theme.dismissIconColor}
        isExpanded={isExpanded}
        isRaised={hasCounter}
        onPress={dismiss}
      />
      {hasCounter && (
        <AlertCounter
          text={`${index + 1}/${total}`}
          heights={heights}
          openness={openness}
          collapsedColor={isSchoolAlert ? theme.schoolAlertTextColor : 'white'}
          avoidNavBar={avoidNavBar}
        />
      )}
    </OpenedContext>
  )
}

/**
 * `box-none` lets touches beside the cards reach what lies behind the pages.
 */
const styles = StyleSheet.create({
  pages: { ...StyleSheet.absoluteFill, top: CARD_TOP, pointerEvents: 'box-none' },
})
