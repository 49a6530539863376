import { useCallback, useMemo, useState } from 'react'
import { Text, useWindowDimensions, View, type LayoutRectangle } from 'react-native'
import { Gradient } from '@/components/kit/Gradient'
import { useDeviceInfo } from '@/components/kit/useDeviceInfo'
import type { VideoPlayerProps } from '@/components/video'
import { calculateHeight } from '@/lib/calculateHeight'
import { AdvertisementItem } from './AdvertisementItem'
import { generateGalleryStyles, type GalleryTheme } from './Gallery.styles'
import { isAd, type GalleryMediaItem } from './GalleryMediaItem'
import { GalleryPages } from './GalleryPages'
import { AD_PAGE_HEIGHT, getCaptionHeight } from './gallerySizes'
import { MediaItem } from './MediaItem'
import { ThumbnailRail } from './ThumbnailRail'

type UiGalleryProps = {
  media: GalleryMediaItem[]
  theme: GalleryTheme
  selectedIndex: number
  onSelectIndex(index: number): void
  isFullScreen?: boolean
  /** Called when the reader taps a page in the story, to open that page in full screen. */
  onHeroPress?: () => void
  onClose?: () => void
  setCustomVideoFields?: VideoPlayerProps['setCustomVideoFields']
  safeAreaTopInset?: number
  safeAreaBottomInset?: number
}

/** Images, videos and ads of a story, one at a time, with a rail of thumbnails below. */
export function UiGallery({
  media,
  theme,
  selectedIndex,
  onSelectIndex,
  isFullScreen = false,
  onHeroPress,
  onClose,
  setCustomVideoFields,
  safeAreaTopInset,
  safeAreaBottomInset,
}: UiGalleryProps) {
  const { isTablet } = useDeviceInfo()
  const { fontScale, ...window } = useWindowDimensions()
  // Start with the window's size, which the gallery usually has. Otherwise the content below would move after the first
  // layout.
  const [area, setArea] = useState<Pick<LayoutRectangle, 'width' | 'height'>>(window)
  const [zoomedIndex, setZoomedIndex] = useState<number>()
  const [canSwipe, setCanSwipe] = useState(true)
  const [hasTurnedPage, setHasTurnedPage] = useState(false)
  const styles = useMemo(
    () => generateGalleryStyles({ isTablet, isFullScreen, theme, safeAreaTopInset, safeAreaBottomInset }),
    [isTablet, isFullScreen, theme, safeAreaTopInset, safeAreaBottomInset],
  )

  const index = Math.min(selectedIndex, media.length - 1)
  // When the story changes, an enlarged image can get another index. It then returns to its normal size.
  const isZoomed = zoomedIndex === index
  const handleZoomChange = useCallback((isNow: boolean) => setZoomedIndex(isNow ? index : undefined), [index])
  const select = useCallback(
    (next: number) => {
      setZoomedIndex(undefined)
      setHasTurnedPage(true)
      onSelectIndex(next)
    },
    [onSelectIndex],
  )

  const selected = media[index]
  if (!selected) return null

  const pageHeight = calculateHeight(area.width, 9, 16)
  const reserve = getCaptionHeight(fontScale)
  const inlineHeight = isAd(selected) ? Math.max(pageHeight, AD_PAGE_HEIGHT) : pageHeight + reserve
  // In landscape, a 16:9 image with the width of the screen would be too high for the screen.
  const height = isFullScreen ? Math.min(pageHeight, area.height - reserve) : pageHeight
  const hasPages = media.length > 1

  const renderPage = (at: number) => {
    const item = media[at]!
    if (isAd(item)) return <AdvertisementItem item={item} index={at} isSelected={at === index} />
    return (
      <MediaItem
        item={item}
        index={at}
        selectedIndex={index}
        width={area.width}
        height={height}
        minCaptionHeight={reserve}
        styles={styles}
        isFullScreen={isFullScreen}
        isZoomed={isZoomed}
        onZoomChange={handleZoomChange}
        onOpen={onHeroPress}
        // A tap on a video in the story opens the full screen to play this video. Other videos wait for a tap.
        mustStart={at === index && !hasTurnedPage}
        setCanSwipe={setCanSwipe}
        setCustomVideoFields={setCustomVideoFields}
      />
    )
  }

  return (
    <View style={styles.container}>
      {isFullScreen && (
        <Gradient testID="gradient-bg" colors={['#00000000', '#000000']} style={styles.linearGradient} />
      )}
      <View
        // In the story, all images of a gallery get the same height, whatever the length of their captions. A single
        // image only gets the height that its caption needs. In full screen, it has no thumbnails below it, so it needs
        // a margin to stay above Android's navigation bar.
        style={[
          styles.media,
          hasPages ? !isFullScreen && { height: inlineHeight } : { marginBottom: safeAreaBottomInset },
        ]}
        testID="heroImages"
        onLayout={({ nativeEvent }) => setArea(nativeEvent.layout)}
      >
        {hasPages ? (
          <GalleryPages
            count={media.length}
            selectedIndex={index}
            width={area.width}
            canSwipe={canSwipe && !isZoomed}
            onSelect={select}
            renderPage={renderPage}
          />
        ) : (
          renderPage(0)
        )}
      </View>
      {hasPages && (
        <View style={[styles.rail, isZoomed && { opacity: 0, pointerEvents: 'none' }]}>
          <ThumbnailRail
            media={media}
            selectedIndex={index}
            styles={styles}
            isFullScreen={isFullScreen}
            onSelect={select}
          />
        </View>
      )}
      {onClose && (
        <Text accessibilityRole="button" testID="btn-close" style={styles.close} onPress={onClose}>
          Close
        </Text>
      )}
    </View>
  )
}
