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
import { AD_PAGE_HEIGHT, captionReserve } from './gallerySizes'
import { MediaItem } from './MediaItem'
import { ThumbnailRail } from './ThumbnailRail'

type UiGalleryProps = {
  media: GalleryMediaItem[]
  theme: GalleryTheme
  selectedIndex: number
  onSelectIndex(index: number): void
  isFullScreen?: boolean
  /** A press on a page in the story: opens the full screen there. */
  onHeroPress?: () => void
  onClose?: () => void
  setCustomVideoFields?: VideoPlayerProps['setCustomVideoFields']
  safeAreaTopInset?: number
  safeAreaBottomInset?: number
}

/** The pictures, videos and ads of a story: one at a time, with a rail of all below. */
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
  // It fills the window, as a rule: what lies below need not move once that is known.
  const [area, setArea] = useState<Pick<LayoutRectangle, 'width' | 'height'>>(window)
  const [zoomedIndex, setZoomedIndex] = useState<number>()
  const [canSwipe, setCanSwipe] = useState(true)
  const styles = useMemo(
    () => generateGalleryStyles({ isTablet, isFullScreen, theme, safeAreaTopInset, safeAreaBottomInset }),
    [isTablet, isFullScreen, theme, safeAreaTopInset, safeAreaBottomInset],
  )

  const index = Math.min(selectedIndex, media.length - 1)
  // Pictures of a story that has changed can move to other pages.
  const isZoomed = zoomedIndex === index
  const noteZoom = useCallback((isNow: boolean) => setZoomedIndex(isNow ? index : undefined), [index])
  const select = useCallback(
    (next: number) => {
      setZoomedIndex(undefined)
      onSelectIndex(next)
    },
    [onSelectIndex],
  )

  const selected = media[index]
  if (!selected) return null

  const pageHeight = calculateHeight(area.width, 9, 16)
  const reserve = captionReserve(fontScale)
  const inlineHeight = isAd(selected) ? Math.max(pageHeight, AD_PAGE_HEIGHT) : pageHeight + reserve
  // A lying screen is lower than a picture of its width.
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
        captionReserve={reserve}
        styles={styles}
        isFullScreen={isFullScreen}
        isZoomed={isZoomed}
        onZoomChange={noteZoom}
        onOpen={onHeroPress}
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
        // A lone picture takes what its caption needs, and has no rail that keeps it off the phone's bar.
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
