/*
 * Renders a gallery page with an image or a video, in the story or in full screen. `MediaItem`
 * lays out the page and its caption, and `Media` picks the content: a zoomable image, a thumbnail
 * that opens the full screen, or the real player. Zoom and swipe state belong to the parent and
 * change through callbacks.
 */
import { StyleSheet, Text, View } from 'react-native'
import { BrakmontImage } from '@/components/kit/BrakmontImage'
import { NonInteractiveWrapper } from '@/components/kit/NonInteractiveWrapper'
import { VideoPlayer, VideoPlayerThumbnail, type VideoPlayerProps } from '@/components/video'
import { SCREENS } from '@/navigation'
import { FullScreenCaption } from './FullScreenCaption'
import type { GalleryStyles } from './Gallery.styles'
import { isVideo, type GalleryImage, type GalleryVideo } from './GalleryMediaItem'
import { IMAGE_CAPTION_BOTTOM } from './gallerySizes'
import { ZoomContainer } from './ZoomContainer'

type MediaItemProps = {
  item: GalleryImage | GalleryVideo
  index: number
  selectedIndex: number
  width: number
  height: number
  /** Minimum height of the space for the caption below the image, in full screen. */
  minCaptionHeight: number
  styles: GalleryStyles
  isFullScreen: boolean
  /**
   * Shared by the gallery's pages, so it can be true while another page is the enlarged one.
   */
  isZoomed: boolean
  onZoomChange(isZoomed: boolean): void
  /** Opens the full screen. Undefined if the gallery is already in full screen. */
  onOpen?: () => void
  /** In full screen, starts a video on this page by itself. */
  mustStart: boolean
  /**
   * The video player receives this as `setScrollViewEnabled`, so it can turn swiping between pages
   * off and on.
   */
  setCanSwipe(canSwipe: boolean): void
  setCustomVideoFields: VideoPlayerProps['setCustomVideoFields']
}

function Media({ item, index, selectedIndex, width, height, onOpen, ...props }: MediaItemProps) {
  const box = { width, height }
  // Only the selected page may be enlarged. Its neighbours are rendered too and would otherwise
  // zoom along with it.
  const isZoomed = props.isZoomed && index === selectedIndex
  if (!isVideo(item))
    return (
      // In the story, an enlarged image must not cover its caption.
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
  // In the story, a video is only a picture that opens the full screen, so no player is created
  // there.
  if (!props.isFullScreen)
    return <VideoPlayerThumbnail thumbnailImageUrl={item.filename} style={box} onPress={() => onOpen?.()} />
  // The player's width follows from its height at 16:9, for example 320 for a height of 180, and
  // it is centred in a box as wide as the page.
  return (
    <View style={{ width }}>
      <VideoPlayer
        allowUseNavigation={false}
        videoUuid={item.uuid}
        videoUri={item.mediaSource}
        videoTitle={item.caption}
        thumbUrl={item.filename}
        adTagUrl={item.adTagUrl}
        mustStart={props.mustStart}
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

/** Gallery page with an image or a video, and its caption. */
export function MediaItem(props: MediaItemProps) {
  const { item, index, styles, isFullScreen } = props
  // In full screen, the caption is rendered even when its text is empty, because its space
  // balances the space above the media. In the story, an empty caption takes no space.
  return (
    <View style={styles.heroItem} testID={`render-hero-item-${index}`}>
      {isFullScreen && <View style={layout.above} />}
      <Media {...props} />
      {isFullScreen ? (
        <FullScreenCaption
          text={item.caption}
          style={styles.caption}
          bottom={isVideo(item) ? styles.caption.bottom : IMAGE_CAPTION_BOTTOM}
          minHeight={props.minCaptionHeight}
          isHidden={props.isZoomed}
        />
      ) : (
        item.caption !== '' && (
          <Text style={styles.caption} numberOfLines={2}>
            {item.caption}
          </Text>
        )
      )}
    </View>
  )
}

/**
 * `above` and the caption's space both have `flex: 1`, which centres the media. With 500 left
 * over, each gets 250; if the caption needs at least 300, `above` shrinks to 200 and the media
 * moves up.
 */
const layout = StyleSheet.create({
  above: { flex: 1 },
  clipped: { overflow: 'hidden' },
})
