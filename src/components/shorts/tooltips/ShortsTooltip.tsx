import { useWindowDimensions } from 'react-native'
import { Tooltip } from '@/components/kit/Tooltip'
import { selectShortsTooltipIcons, useFlag } from '@/config'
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
  type TooltipContext,
} from '@/data/shorts'
import { selectShortsTooltipStrings } from '@/data/strings'
import { useTogglePlace } from './togglePlace'
import { useIsIntroductionDue } from './useIsIntroductionDue'
import { useTimedHint } from './useTimedHint'

const SHOWN_MS = 6000
const BELOW_SWITCH = 46

type ShortsTooltipProps = {
  /** The screen in front whose header has the switch; none elsewhere. */
  sourceScreen: TooltipContext['sourceScreen'] | undefined
}

/** Tells once ever that the switch in the header leads to the other view. */
export function ShortsTooltip({ sourceScreen }: ShortsTooltipProps) {
  const dispatch = useAppDispatch()
  const { width } = useWindowDimensions()
  const place = useTogglePlace()
  const strings = useAppSelector(selectShortsTooltipStrings)
  const shortsEnabled = useAppSelector(selectShortsEnabled)
  const isDismissed = useAppSelector(selectShortsTooltipDismissed)
  const isVisible = useFlag(selectShortsToggleVisible)
  const isIntroductionDue = useIsIntroductionDue()

  const dismiss = (type: typeof DismissType.Timeout | typeof DismissType.TooltipClick) => {
    // A press of the switch ends the hint too, and tells of it itself.
    if (isDismissed) return
    sendShortsTooltipDismissedAnalytics(type, sourceScreen && { shortsEnabled, sourceScreen })
    void dispatch(setShortsTooltipDismissed(true))
  }
  const isShown = useTimedHint({
    isDue:
      isVisible && !isDismissed && !isIntroductionDue && place !== undefined && sourceScreen !== undefined,
    shownMs: SHOWN_MS,
    onShow: () => {
      sendShortsTooltipViewedAnalytics(sourceScreen && { shortsEnabled, sourceScreen })
      dispatch(setShortsTooltipWasViewed(true))
    },
    onTimeout: () => dismiss(DismissType.Timeout),
  })

  if (!isShown || !place) return null
  const { toggleOnIcon, toggleOffIcon } = selectShortsTooltipIcons()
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
      onDismiss={() => dismiss(DismissType.TooltipClick)}
    />
  )
}
