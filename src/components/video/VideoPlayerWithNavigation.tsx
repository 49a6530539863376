import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
import { View } from 'react-native'
import { SCREENS } from '@/navigation'
import { VideoOverlay } from './VideoOverlay'
import { landscapeBlock } from './VideoPlayer.styles'
import type { VideoPlayerProps } from './VideoPlayerProps'
import { VideoPlayerWithoutNavigation } from './VideoPlayerWithoutNavigation'

/**
 * Video player that pauses while another screen is open above it. In a covered story, the player is even unmounted,
 * because many stories can be open on top of each other. When the reader returns to the story, its new player doesn't
 * autostart.
 */
export function VideoPlayerWithNavigation({ isScreenFocused = true, ...props }: VideoPlayerProps) {
  const isInFront = useIsFocused()
  const isStory = props.screenName === SCREENS.STORY
  const [wasLeft, setLeft] = useState(false)
  if (!isInFront && !wasLeft) setLeft(true)

  if (isStory && !isInFront)
    return (
      <View style={landscapeBlock(props.externalStyles)} testID={props.testID}>
        <VideoOverlay kind="covered" thumbUrl={props.thumbUrl} />
      </View>
    )
  return (
    <VideoPlayerWithoutNavigation
      {...props}
      autostart={props.autostart && !(isStory && wasLeft)}
      isScreenFocused={isScreenFocused && isInFront}
    />
  )
}
