import { StyleSheet, Text, View } from 'react-native'
import { BrakmontImage } from '@/components/kit/BrakmontImage'
import { VideoPlayer, VideoPlayerThumbnail } from '@/components/video'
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
}

function Media({ item, index, selectedIndex, width, height, onOpen, ...props }: MediaItemProps) {
  const box = { width, height }
  if (!isVideo(item))
    return (
      <ZoomContainer
        {...box}
        isZoomed={props.isZoomed && index === selectedIndex}
        onZoomChange={props.onZoomChange}
        onTap={onOpen}
      >
        <BrakmontImage
          uri={item.filename}
          style={box}
          contentFit={props.isFullScreen ? 'contain' : 'cover'}
          accessibilityLabel={item.caption}
        />
      </ZoomContainer>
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
        externalStyles={{ width: (height * 16) / 9, height, alignSelf: 'center' }}
      />
    </View>
  )
}

/** A picture or a video with its caption. */
export function MediaItem(props: MediaItemProps) {
  const { item, index, styles, isFullScreen, isZoomed } = props
  return (
    <View style={isFullScreen && layout.centred} testID={`render-hero-item-${index}`}>
      <Media {...props} />
      {item.caption !== '' && !(isFullScreen && isZoomed) && (
        <Text style={styles.caption} numberOfLines={isFullScreen ? undefined : 2}>
          {item.caption}
        </Text>
      )}
    </View>
  )
}

const layout = StyleSheet.create({ centred: { flex: 1, justifyContent: 'center', gap: 16 } })
