/*
 * Draws a still image that acts as one large button, with a play icon in its centre. The icon
 * comes either from the caller or from the app's configuration. Its size follows the measured
 * width of the button, so the component renders again after its first layout.
 */
import { memo, useState } from 'react'
import { Pressable, StyleSheet, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native'
import { BrakmontImage } from '@/components/kit/BrakmontImage'
import { CacheableSvgImage } from '@/components/kit/fileCache'
import { selectBitmovinConfig } from '@/config'
import { useAppSelector } from '@/data/hooks'

/** Width of the thumbnail divided by the width of its play button. */
const THUMBNAIL_TO_BUTTON_RATIO = 9.85

type VideoPlayerThumbnailProps = {
  thumbnailImageUrl: string
  onPress: () => void
  style?: StyleProp<ViewStyle>
  /**
   * Replaces the configured icon and the white colour together, so a caller has to give both.
   */
  customPlayButtonConfig?: { playButtonImageUrl: string; color: ColorValue }
}

/** Poster of a video with a play button. The video itself plays in another component, which `onPress` opens. */
export const VideoPlayerThumbnail = memo(function VideoPlayerThumbnail({
  thumbnailImageUrl,
  onPress,
  style,
  customPlayButtonConfig,
}: VideoPlayerThumbnailProps) {
  const { thumbnailPlayIcon } = useAppSelector(selectBitmovinConfig)
  // Zero until `onLayout` reports the real width, so the icon has no size in the first render. A
  // thumbnail 394 wide then gets an icon of 394 / 9.85 = 40.
  const [width, setWidth] = useState(0)
  const size = width / THUMBNAIL_TO_BUTTON_RATIO
  const { playButtonImageUrl: url, color } = customPlayButtonConfig ?? {
    playButtonImageUrl: thumbnailPlayIcon,
    color: '#FFF',
  }
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Play video"
      testID="touchable-container"
      style={style}
      onPress={onPress}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <BrakmontImage uri={thumbnailImageUrl} style={StyleSheet.absoluteFill} />
      <View
        style={styles.playButton}
        testID={customPlayButtonConfig ? 'custom-play-button' : 'default-play-button'}
      >
        <CacheableSvgImage url={url} style={{ width: size, height: size, color }} />
      </View>
    </Pressable>
  )
})

const styles = StyleSheet.create({
  playButton: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
})
