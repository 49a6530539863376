import { useIsFocused } from '@react-navigation/native'
import { useWindowDimensions } from 'react-native'
import { useTimedHint } from '@/components/kit/prompts'
import { Tooltip } from '@/components/kit/Tooltip'
import { selectPropertyConfigId } from '@/config'
import { useAlerts } from '@/data/alerts'
import { selectBottomTabBarHeight } from '@/data/app'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { setVideoShortsBottomNavTooltipSeen } from '@/data/settings'
import { selectIsVideoShortsHintPending } from '@/data/shorts'
import { selectShortsBottomNavTooltipStrings } from '@/data/strings'
import { Events4, getAnalytics4 } from '@/services/analytics'

const TOOLTIP_DELAY_TIME = 1000
const AUTO_DISMISS_TIME = 5000
const MARGIN = 16
const ABOVE_TABS = 120

/**
 * Tooltip that points at the video shorts tab. Shown only once. Urgent alerts hide it, because they use the same place.
 */
export function VideoShortsBottomNavTooltip() {
  const dispatch = useAppDispatch()
  const { width, height } = useWindowDimensions()
  const tabBarHeight = useAppSelector(selectBottomTabBarHeight)
  const isFocused = useIsFocused()
  const isAhead = useAppSelector(selectIsVideoShortsHintPending)
  // Wait until the alerts have loaded, because urgent alerts would hide the tooltip. After a failed request, stop
  // waiting, even while the request is repeated.
  const { isLoading, error } = useAlerts()
  const mayHaveAlerts = isLoading && !error
  const strings = useAppSelector(selectShortsBottomNavTooltipStrings)

  const { isShown, dismiss } = useTimedHint({
    hint: 'videoShortsTab',
    isDue: isFocused && tabBarHeight > 0 && isAhead && !mayHaveAlerts,
    quietMs: TOOLTIP_DELAY_TIME,
    shownMs: AUTO_DISMISS_TIME,
    onEnd(isDismissed) {
      void getAnalytics4().logEvent(
        Events4.VideoShortsTooltip,
        { station: selectPropertyConfigId() },
        { dismissed: isDismissed ? 'tapped' : 'timeout' },
      )
      void dispatch(setVideoShortsBottomNavTooltipSeen(true))
    },
  })

  if (!isShown) return null
  return (
    <Tooltip
      testID="video-shorts-bottom-nav-tooltip"
      accessibilityLabel="Video Shorts bottom navigation tooltip"
      iconName="flash-outline"
      description={strings.description}
      position={{ x: width / 2, y: height - tabBarHeight - ABOVE_TABS }}
      arrowDirection="bottom"
      arrowOffset={(width - 2 * MARGIN) / 2 - 12}
      maxWidth={width - 2 * MARGIN}
      dismissText={strings.dismiss}
      onDismiss={dismiss}
    />
  )
}
