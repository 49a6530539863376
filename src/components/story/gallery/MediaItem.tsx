import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { BrakmontImage } from '@/components/kit/BrakmontImage'
import { NonInteractiveWrapper } from '@/components/kit/NonInteractiveWrapper'
import { VideoPlayer, VideoPlayerThumbnail, type VideoPlayerProps } from '@/components/video'
import { SCREENS } from '@/navigation'
import type { GalleryStyles } from './Gallery.styles'
import { isVideo, type GalleryImage, type GalleryVideo } from './GalleryMediaItem'
import { ZoomContainer } from './ZoomContainer'

type MediaItemProps = {
  item: GalleryImage | GalleryVideo
  index: number
  selectedIndex: number
  width: number
  height: number
  styles: GalleryStyles
  isFullScreen: boolean
  isZoomed: boolean
  onZoomChange(isZoomed: boolean): void
  /** Opens the full screen; in it there is nothing more to open. */
  onOpen?: () => void
  setCanSwipe(canSwipe: boolean): void
  setCustomVideoFields: VideoPlayerProps['setCustomVideoFields']
}

function Media({ item, index, selectedIndex, width, height, onOpen, ...props }: MediaItemProps) {
  const box = { width, height }
  const isZoomed = props.isZoomed && index === selectedIndex
  if (!isVideo(item))
    return (
      // In the story, an enlarged picture leaves its caption free.
      <View style={!props.isFullScreen && layout.clipped}>
        <ZoomContainer {...box} isZoomed={isZoomed} onZoomChange={props.onZoomChange}>
          <NonInteractiveWrapper
            enabled={onOpen && !isZoomed}
            onPress={onOpen}
            accessibilityLabel={onOpen ? 'Enlarge picture' : item.caption}
          >
            <BrakmontImage
              uri={item.filename}
              style={box}
              contentFit={props.isFullScreen ? 'contain' : 'cover'}
            />
          </NonInteractiveWrapper>
        </ZoomContainer>
      </View>
    )
  if (!props.isFullScreen)
    return <VideoPlayerThumbnail thumbnailImageUrl={item.filename} style={box} onPress={() => onOpen?.()} />
  return (
    <View style={{ width }}>
      <VideoPlayer
        allowUseNavigation={false}
        videoUuid={item.uuid}
        videoUri={item.mediaSource}
        videoTitle={item.caption}
        thumbUrl={item.filename}
        adTagUrl={item.adTagUrl}
        autostart={false}
        screenName={SCREENS.STORY}
        galleryIndex={index}
        selectedGalleryIndex={selectedIndex}
        setScrollViewEnabled={props.setCanSwipe}
        setCustomVideoFields={props.setCustomVideoFields}
        externalStyles={{ width: (height * 16) / 9, height, alignSelf: 'center' }}
      />
    </View>
  )
}

/** A picture or a video with its caption. */
export function MediaItem(props: MediaItemProps) {
  const { item, index, styles, isFullScreen, isZoomed } = props
  const caption = item.caption !== '' && !(isFullScreen && isZoomed) && (
    <Text style={styles.caption} numberOfLines={isFullScreen ? undefined : 2}>
      {item.caption}
    </Text>
  )
  return (
    <View style={isFullScreen && layout.centred} testID={`render-hero-item-${index}`}>
      <Media {...props} />
      {isFullScreen && caption ? <ScrollView style={layout.caption}>{caption}</ScrollView> : caption}
    </View>
  )
}

const layout = StyleSheet.create({
  centred: { flex: 1, justifyContent: 'center', gap: 16 },
  clipped: { overflow: 'hidden' },
  // A long one scrolls in what the picture leaves it.
  caption: { flexGrow: 0, flexShrink: 1 },
})
