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
import { noteTogglePlace } from './tooltips/togglePlace'

type ShortsToggleProps = {
  /** The route whose header holds the switch. */
  screen: string
  style?: StyleProp<ViewStyle>
  /** Runs when a press of the story-shorts switch has changed the view. */
  onPress?: () => void
}

const STORY_SHORTS_SCREENS: string[] = [SCREENS.NEWS_FEED, SCREENS.STORY, SCREENS.SHORTS]

/** The switch between shorts and the classic view, in the headers of the screens that have both. */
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

  /** Who finds the switch without its hint needs the hint no more. */
  const endTooltip = () => {
    if (isTooltipDismissed) return
    const { Newsfeed, StoryDetail } = TooltipSourceScreenAnalytics
    const sourceScreen = screen === SCREENS.STORY ? StoryDetail : Newsfeed
    if (wasTooltipViewed) {
      sendShortsTooltipDismissedAnalytics(DismissType.ToggleClick, { shortsEnabled, sourceScreen })
      // Or the hint would tell of its end as well.
      dispatch(setShortsTooltipWasViewed(false))
    }
    void dispatch(setShortsTooltipDismissed(true))
  }

  const press = async () => {
    const change = dispatch(toggleShortsEnabled())
    sendStoryShortsToggleClickAnalytics({ newView: shortsView(!shortsEnabled), clickSection: 'app_header' })
    recordToggle(shortsEnabled, selectFfShortsToggleDefaultOn())
    endTooltip()
    // Before, the way back would lead through the other view.
    await change
    onPress?.()
  }

  return (
    <Toggle
      testID="story-shorts-toggle"
      value={shortsEnabled}
      gutterLeft="Shorts"
      gutterRight="List view"
      setToggleCoords={noteTogglePlace}
      onPress={press}
    />
  )
}

/** Over a playing video the switch is dark and lets the picture through. */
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
