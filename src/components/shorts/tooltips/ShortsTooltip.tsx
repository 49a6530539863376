import { useWindowDimensions } from 'react-native'
import { useTimedHint } from '@/components/kit/prompts'
import { Tooltip } from '@/components/kit/Tooltip'
import { selectShortsTooltipIcons } from '@/config'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import {
  selectShortsEnabled,
  selectShortsToggleVisible,
  selectShortsTooltipDismissed,
  setShortsTooltipDismissed,
  setShortsTooltipWasViewed,
} from '@/data/settings'
import {
  DismissType,
  sendShortsTooltipDismissedAnalytics,
  sendShortsTooltipViewedAnalytics,
  TooltipSourceScreenAnalytics,
} from '@/data/shorts'
import { selectShortsTooltipStrings } from '@/data/strings'
import { useTogglePlace } from './togglePlace'

const TOOLTIP_SCREEN_TIME = 6000
const BELOW_SWITCH = 46

type ShortsTooltipProps = {
  /** The screen in front has the switch, and room below it. */
  isInPlace: boolean
}

/** Tells once ever that the switch in the header leads to the other view. */
export function ShortsTooltip({ isInPlace }: ShortsTooltipProps) {
  const dispatch = useAppDispatch()
  const { width } = useWindowDimensions()
  const place = useTogglePlace()
  const strings = useAppSelector(selectShortsTooltipStrings)
  const shortsEnabled = useAppSelector(selectShortsEnabled)
  const { toggleOnIcon, toggleOffIcon } = useAppSelector(selectShortsTooltipIcons)
  const isDismissed = useAppSelector(selectShortsTooltipDismissed)
  const isVisible = useAppSelector(selectShortsToggleVisible)
  const context = { shortsEnabled, sourceScreen: TooltipSourceScreenAnalytics.Newsfeed }

  const { isShown, dismiss } = useTimedHint({
    hint: 'shortsSwitch',
    isDue: isVisible && !isDismissed && place !== undefined && isInPlace,
    shownMs: TOOLTIP_SCREEN_TIME,
    onShow() {
      sendShortsTooltipViewedAnalytics(context)
      dispatch(setShortsTooltipWasViewed(true))
    },
    onEnd(byReader) {
      // A press of the switch ends the hint too, and tells of it itself.
      if (isDismissed) return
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
