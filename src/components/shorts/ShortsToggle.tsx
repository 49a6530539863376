import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Toggle } from '@/components/kit/Toggle'
import { selectFfShortsToggleDefaultOn, selectFfShowVideoShortsTab } from '@/config'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import {
  selectShortsEnabled,
  selectShortsToggleVisible,
  selectShortsTooltipDismissed,
  selectShortsTooltipWasViewed,
  selectVideoShortsEnabled,
  selectVideoShortsToggleVisible,
  setShortsTooltipDismissed,
  setShortsTooltipWasViewed,
  toggleShortsEnabled,
  toggleVideoShortsEnabled,
} from '@/data/settings'
import {
  DismissType,
  recordToggle,
  sendShortsTooltipDismissedAnalytics,
  sendStoryShortsToggleClickAnalytics,
  shortsView,
  TooltipSourceScreenAnalytics,
} from '@/data/shorts'
import { SCREENS } from '@/navigation'
import { setTogglePosition } from './tooltips/togglePosition'

type ShortsToggleProps = {
  /** Route whose header contains the toggle. */
  screen: string
  style?: StyleProp<ViewStyle>
  /** Called after the reader has switched the story shorts on or off. Not called for the video shorts. */
  onPress?: () => void
}

const STORY_SHORTS_SCREENS: string[] = [SCREENS.NEWS_FEED, SCREENS.STORY, SCREENS.SHORTS]

/** Toggle between shorts and the classic view, for the headers of the screens that have both. */
export function ShortsToggle({ screen, style, onPress }: ShortsToggleProps) {
  const hasStoryShorts = useAppSelector(selectShortsToggleVisible) && STORY_SHORTS_SCREENS.includes(screen)
  const hasVideoShortsTab = useAppSelector(selectFfShowVideoShortsTab)
  const hasVideoShorts =
    useAppSelector(selectVideoShortsToggleVisible) && !hasVideoShortsTab && screen === SCREENS.WATCH
  if (!hasStoryShorts && !hasVideoShorts) return null
  return (
    <View style={[{ marginRight: 16, zIndex: 1 }, style]}>
      {hasStoryShorts ? <StoryShortsToggle screen={screen} onPress={onPress} /> : <VideoShortsToggle />}
    </View>
  )
}

function StoryShortsToggle({ screen, onPress }: Omit<ShortsToggleProps, 'style'>) {
  const dispatch = useAppDispatch()
  const shortsEnabled = useAppSelector(selectShortsEnabled)
  const isTooltipDismissed = useAppSelector(selectShortsTooltipDismissed)
  const wasTooltipViewed = useAppSelector(selectShortsTooltipWasViewed)

  /** Readers who have used the toggle no longer need the tooltip that explains it. */
  const endTooltip = () => {
    if (isTooltipDismissed) return
    const { Newsfeed, StoryDetail } = TooltipSourceScreenAnalytics
    const sourceScreen = screen === SCREENS.STORY ? StoryDetail : Newsfeed
    if (wasTooltipViewed) {
      sendShortsTooltipDismissedAnalytics(DismissType.ToggleClick, { shortsEnabled, sourceScreen })
      // Otherwise the tooltip would also report that it was dismissed.
      dispatch(setShortsTooltipWasViewed(false))
    }
    void dispatch(setShortsTooltipDismissed(true))
  }

  const press = async () => {
    const change = dispatch(toggleShortsEnabled())
    sendStoryShortsToggleClickAnalytics({ newView: shortsView(!shortsEnabled), clickSection: 'app_header' })
    recordToggle(shortsEnabled, selectFfShortsToggleDefaultOn())
    endTooltip()
    // Wait until the setting has changed. Otherwise the news feed, which `onPress` may open, would still show the old
    // view.
    await change
    onPress?.()
  }

  return (
    <Toggle
      testID="story-shorts-toggle"
      value={shortsEnabled}
      gutterLeft="Shorts"
      gutterRight="List view"
      setToggleCoords={setTogglePosition}
      onPress={press}
    />
  )
}

/** Dark, half-transparent colours for the toggle above a playing video. */
const OVER_VIDEO = {
  containerClassName: 'bg-black/50',
  gutterTextClassName: 'text-white',
  thumbClassName: 'bg-white',
}

function VideoShortsToggle() {
  const dispatch = useAppDispatch()
  const isOn = useAppSelector(selectVideoShortsEnabled)
  return (
    <Toggle
      testID="video-shorts-toggle"
      value={isOn}
      gutterLeft="Shorts"
      gutterRight="Classic"
      onPress={() => void dispatch(toggleVideoShortsEnabled())}
      {...(isOn && OVER_VIDEO)}
    />
  )
}
