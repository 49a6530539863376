import { useWindowDimensions } from 'react-native'
import { Tooltip } from '@/components/kit/Tooltip'
import { selectPropertyConfigId } from '@/config'
import { selectBottomTabBarHeight } from '@/data/app'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { selectVideoShortsBottomNavTooltipSeen, setVideoShortsBottomNavTooltipSeen } from '@/data/settings'
import { selectShortsBottomNavTooltipStrings } from '@/data/strings'
import { Events4, getAnalytics4 } from '@/services/analytics'
import { useIsIntroductionDue } from './useIsIntroductionDue'
import { useTimedHint } from './useTimedHint'

const SHOWN_MS = 5000
const MARGIN = 16
const ABOVE_TABS = 120

/** Points once ever at the tab of the video shorts. */
export function VideoShortsBottomNavTooltip() {
  const dispatch = useAppDispatch()
  const { width, height } = useWindowDimensions()
  const tabBarHeight = useAppSelector(selectBottomTabBarHeight)
  const isIntroductionDue = useIsIntroductionDue()
  const isSeen = useAppSelector(selectVideoShortsBottomNavTooltipSeen)
  const { description, dismiss } = useAppSelector(selectShortsBottomNavTooltipStrings)

  const end = (dismissed: 'tapped' | 'timeout') => {
    if (isSeen) return
    void getAnalytics4().logEvent(
      Events4.VideoShortsTooltip,
      { station: selectPropertyConfigId() },
      { dismissed },
    )
    void dispatch(setVideoShortsBottomNavTooltipSeen(true))
  }
  const isShown = useTimedHint({
    isDue: tabBarHeight > 0 && !isSeen && !isIntroductionDue,
    shownMs: SHOWN_MS,
    onTimeout: () => end('timeout'),
  })

  if (!isShown) return null
  return (
    <Tooltip
      testID="video-shorts-bottom-nav-tooltip"
      accessibilityLabel="Video Shorts bottom navigation tooltip"
      iconName="flash-outline"
      description={description}
      position={{ x: width / 2, y: height - tabBarHeight - ABOVE_TABS }}
      arrowDirection="bottom"
      arrowOffset={(width - 2 * MARGIN) / 2 - 12}
      maxWidth={width - 2 * MARGIN}
      dismissText={dismiss}
      onDismiss={() => end('tapped')}
    />
  )
}
