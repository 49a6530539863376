import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { SCREENS } from '@/navigation'
import { VideoOverlay } from './VideoOverlay'
import { landscapeBlock } from './VideoPlayer.styles'
import type { VideoPlayerProps } from './VideoPlayerProps'
import { VideoPlayerWithoutNavigation } from './VideoPlayerWithoutNavigation'

/**
 * A player that rests while its screen lies behind another. Stories can lie on each other in any number, so
 * theirs give their player up meanwhile; back in front, a new one waits behind its poster.
 */
export function VideoPlayerWithNavigation({ isScreenFocused = true, ...props }: VideoPlayerProps) {
  const isInFront = useIsFocused()
  const isStory = props.screenName === SCREENS.STORY
  const [wasLeft, setLeft] = useState(false)
  if (!isInFront && !wasLeft) setLeft(true)
  const { width } = useWindowDimensions()

  if (isStory && !isInFront)
    return (
      <View style={[landscapeBlock(width), props.externalStyles]} testID={props.testID}>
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
