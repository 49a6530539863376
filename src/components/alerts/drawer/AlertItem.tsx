/*
 * Renders an alert as two cards on top of each other, small and large, and moves both sideways as
 * one page of the carousel. `position` drives the sideways movement and `openness` the cross-fade,
 * both through animated styles, so moving needs no new render. `isInFront` and `isExpanded` decide
 * which card can be reached. Links of both cards go through one handler.
 */
import { memo } from 'react'
import { StyleSheet, useWindowDimensions } from 'react-native'
import Animated, { clamp, useAnimatedStyle, type SharedValue } from 'react-native-reanimated'
import { Covered } from '@/components/kit/Covered'
import { useAppSelector } from '@/data/hooks'
import { selectShortsEnabled } from '@/data/settings'
import type { selectAlertsDrawerTheme } from '@/data/theme'
import { openLink } from '@/navigation'
import { ShortsClickSection } from '@/services/analytics'
import { logAlertClick } from '../logAlertClick'
import { shouldCloseAlertsDrawer } from '../shouldCloseAlertsDrawer'
import { haveSettled } from './haveSettled'
import { getLoopOffset } from './getLoopOffset'
import { LargeAlert } from './LargeAlert'
import { SmallAlert } from './SmallAlert'
import type { DrawerAlert } from './useDrawerAlerts'

export type DrawerTheme = ReturnType<typeof selectAlertsDrawerTheme>

/** Opens a link of the card. `click` describes the link for analytics. */
export type LinkPressHandler = (link: string, click: Parameters<typeof logAlertClick>[0]) => void

type AlertItemProps = {
  alert: DrawerAlert
  /**
   * `loopStart` plus the alert's index in the list. `getLoopOffset` turns it into the distance
   * from the front.
   */
  page: number
  total: number
  position: SharedValue<number>
  openness: SharedValue<number>
  /**
   * Cards of the other alerts stay mounted, but keyboard and screen reader skip them.
   */
  isInFront: boolean
  isExpanded: boolean
  theme: DrawerTheme
  /** Maximum height of the large card. A taller card scrolls. */
  maxCardHeight: number
  onLayout(height: number): void
  setIsExpanded(isExpanded: boolean): void
}

/**
 * An alert in the drawer. Shows a small card in the collapsed drawer and a large one in the expanded drawer. The two
 * cards cross-fade while the drawer moves.
 */
export const AlertItem = memo(function AlertItem({
  alert,
  page,
  total,
  position,
  openness,
  isInFront,
  isExpanded,
  theme,
  maxCardHeight,
  onLayout,
  setIsExpanded,
}: AlertItemProps) {
  const { width } = useWindowDimensions()
  const clickSection = useAppSelector(selectShortsEnabled)
    ? ShortsClickSection.Shorts
    : ShortsClickSection.Classic
  // Ignores taps while the page or the drawer is still moving. The drawer collapses before the
  // link opens, but only for links that `shouldCloseAlertsDrawer` picks: `/watch` collapses it,
  // `/news/watch` leaves it as it is.
  const handleLinkPress: LinkPressHandler = (link, click) => {
    if (!haveSettled(position, openness)) return
    logAlertClick(click, clickSection)
    if (shouldCloseAlertsDrawer(link)) setIsExpanded(false)
    openLink(link)
  }

  const pageStyle = useAnimatedStyle(() => {
    // The offset is 0 in front and 1 or -1 a full page to the side. At 0.5 in a window 390 wide,
    // the card is moved by 195 and half transparent.
    const offset = getLoopOffset(page, position.get(), total)
    // Cards fade while they move off the screen. Otherwise their text would overlap the × button.
    return { opacity: 1 - Math.abs(offset), transform: [{ translateX: offset * width }] }
  })
  // At an `openness` of 0.25, the small card has an opacity of 0.75 and the large one 0.25. The
  // clamp keeps both valid if the value leaves the range: 1.1 would otherwise give -0.1.
  const whileCollapsed = useAnimatedStyle(() => ({ opacity: clamp(1 - openness.get(), 0, 1) }))
  const whileExpanded = useAnimatedStyle(() => ({ opacity: clamp(openness.get(), 0, 1) }))

  // Both cards stay mounted, because the cross-fade needs them at the same time. Touches follow
  // `isExpanded` rather than the opacity. Otherwise the large card, which lies on top, would catch
  // taps meant for the small one even while it is invisible.
  return (
    <Animated.View style={[styles.page, pageStyle]}>
      <Covered isCovered={!isInFront || isExpanded} style={isExpanded ? styles.hidden : styles.visible}>
        <Animated.View style={whileCollapsed}>
          <SmallAlert alert={alert} theme={theme} onLinkPress={handleLinkPress} />
        </Animated.View>
      </Covered>
      <Covered
        isCovered={!isInFront || !isExpanded}
        style={[styles.large, isExpanded ? styles.visible : styles.hidden]}
      >
        <Animated.View style={whileExpanded}>
          <LargeAlert
            alert={alert}
            theme={theme}
            onLinkPress={handleLinkPress}
            maxCardHeight={maxCardHeight}
            onLayout={onLayout}
          />
        </Animated.View>
      </Covered>
    </Animated.View>
  )
})

/**
 * The absolute position puts the large card over the small one instead of below it.
 */
const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  large: { position: 'absolute', top: 0, left: 0, right: 0 },
  visible: { pointerEvents: 'box-none' },
  hidden: { pointerEvents: 'none' },
})
