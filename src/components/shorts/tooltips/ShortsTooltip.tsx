/*
 * Decides when the tooltip for the shorts toggle is due, and draws it below the toggle.
 * `useTimedHint` controls the timing and calls back at the start and the end; the callbacks report
 * to analytics and store two flags in the settings. The viewed flag, set at the start, lets the
 * end be reported, and the dismissed flag, set at the end, stops the tooltip from becoming due
 * again.
 */
import { useState } from 'react'
import { useWindowDimensions } from 'react-native'
import { useTimedHint } from '@/components/kit/prompts'
import { Tooltip } from '@/components/kit/Tooltip'
import { selectShortsTooltipIcons } from '@/config'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import {
  selectShortsEnabled,
  selectShortsToggleVisible,
  selectShortsTooltipDismissed,
  selectShortsTooltipWasViewed,
  setShortsTooltipDismissed,
  setShortsTooltipWasViewed,
} from '@/data/settings'
import {
  DismissType,
  sendShortsTooltipDismissedAnalytics,
  sendShortsTooltipViewedAnalytics,
  type TooltipSourceScreen,
} from '@/data/shorts'
import { selectShortsTooltipStrings } from '@/data/strings'
import { useTogglePosition } from './togglePosition'

const TOOLTIP_DELAY_TIME = 1000
const TOOLTIP_SCREEN_TIME = 6000
/**
 * Added to the toggle's y position: a toggle at y = 100 puts the tooltip at y = 146.
 */
const BELOW_SWITCH = 46

type ShortsTooltipProps = {
  /** Current screen. Undefined if its header has no shorts toggle. */
  sourceScreen?: TooltipSourceScreen
}

/** Tooltip that explains the shorts toggle in the header. It is shown only once. */
export function ShortsTooltip({ sourceScreen }: ShortsTooltipProps) {
  const dispatch = useAppDispatch()
  const { width } = useWindowDimensions()
  const place = useTogglePosition()
  const strings = useAppSelector(selectShortsTooltipStrings)
  const shortsEnabled = useAppSelector(selectShortsEnabled)
  const { toggleOnIcon, toggleOffIcon } = useAppSelector(selectShortsTooltipIcons)
  const isDismissed = useAppSelector(selectShortsTooltipDismissed)
  const isVisible = useAppSelector(selectShortsToggleVisible)
  const wasViewed = useAppSelector(selectShortsTooltipWasViewed)
  /** Screen on which the tooltip appeared. The tooltip disappears when the reader leaves this screen. */
  const [shownOn = sourceScreen, setShownOn] = useState<TooltipSourceScreen>()
  // Uses the screen where the tooltip appeared, so a dismissal caused by a change of screen is not
  // reported for the new screen.
  const context = shownOn && { shortsEnabled, sourceScreen: shownOn }
  // Before the first showing, `shownOn` falls back to the current screen and the last comparison
  // holds. Afterwards it stays fixed, so a different screen makes this false.
  const isInPlace = place !== undefined && sourceScreen !== undefined && sourceScreen === shownOn

  const { isShown, dismiss } = useTimedHint({
    hint: 'shortsSwitch',
    isDue: isVisible && !isDismissed && isInPlace,
    quietMs: TOOLTIP_DELAY_TIME,
    shownMs: TOOLTIP_SCREEN_TIME,
    onShow() {
      setShownOn(sourceScreen)
      sendShortsTooltipViewedAnalytics(context)
      dispatch(setShortsTooltipWasViewed(true))
    },
    onEnd(byReader) {
      // If the reader has pressed the shorts toggle, the toggle has reported the dismissal and reset `wasViewed`.
      if (!wasViewed) return
      // An end that the reader did not cause counts as a timeout, whatever the reason.
      sendShortsTooltipDismissedAnalytics(byReader ? DismissType.TooltipClick : DismissType.Timeout, context)
      void dispatch(setShortsTooltipDismissed(true))
    },
  })

  if (!isShown || !place) return null
  return (
    <Tooltip
      testID="shorts-tooltip"
      accessibilityLabel="Shorts toggle tooltip"
      iconUri={shortsEnabled ? toggleOnIcon : toggleOffIcon}
      description={shortsEnabled ? strings.disableTooltip : strings.enableTooltip}
      position={{ x: place.x, y: place.y + BELOW_SWITCH }}
      arrowDirection="top"
      arrowOffset={place.x}
      maxWidth={width}
      dismissText={strings.dismiss}
      onDismiss={dismiss}
    />
  )
}
