import { memo, useEffect, useRef, useState } from 'react'
import { ScrollView, TouchableOpacity, View } from 'react-native'
import { BrakmontImage } from '@/components/kit/BrakmontImage'
import { horizontalListProps } from '@/components/kit/horizontalList'
import type { GalleryStyles } from './Gallery.styles'
import { isAd, type GalleryMediaItem } from './GalleryMediaItem'
import { THUMBNAIL_GAP } from './gallerySizes'
import { getThumbScrollOffset } from './getThumbScrollOffset'

/** Number of images that load on each side of the thumbnail in the middle. */
const PRELOAD_COUNT = 16
/** Number of thumbnails that the reader has to scroll before more images load. */
const STEP = 6

type ThumbnailRailProps = {
  media: GalleryMediaItem[]
  selectedIndex: number
  styles: GalleryStyles
  isFullScreen: boolean
  onSelect(index: number): void
}

/**
 * Thumbnails of all pages, with the selected one in the middle. Only images near the visible area are loaded. An ad has
 * no thumbnail, only a dot while the ad is selected.
 */
export const ThumbnailRail = memo(function ThumbnailRail({
  media,
  selectedIndex,
  styles,
  isFullScreen,
  onSelect,
}: ThumbnailRailProps) {
  const rail = useRef<ScrollView>(null)
  const widths = useRef({ viewport: 0, content: 0 })
  const [middle, setMiddle] = useState(selectedIndex)
  const thumbnailWidth = Number(styles.thumbnail.width)
  const center = (animated: boolean, index = selectedIndex) => {
    const { viewport, content } = widths.current
    if (!viewport || !content) return
    const x = getThumbScrollOffset(media, index, thumbnailWidth, viewport, content)
    rail.current?.scrollTo({ x, animated })
  }
  const centerLatest = useRef(center)
  useEffect(() => {
    centerLatest.current = center
  })
  useEffect(() => centerLatest.current(isFullScreen), [selectedIndex, isFullScreen])

  return (
    <ScrollView
      {...horizontalListProps}
      ref={rail}
      testID="thumbnailImages"
      nestedScrollEnabled
      overScrollMode="never"
      contentContainerStyle={{ alignItems: 'center', paddingRight: 10 }}
      scrollEventThrottle={100}
      onScroll={({ nativeEvent }) => {
        const at = nativeEvent.contentOffset.x + widths.current.viewport / 2
        setMiddle(Math.round(at / (thumbnailWidth + THUMBNAIL_GAP) / STEP) * STEP)
      }}
      onLayout={({ nativeEvent }) => {
        widths.current.viewport = nativeEvent.layout.width
        center(false)
      }}
      onContentSizeChange={(content) => {
        widths.current.content = content
        center(false)
      }}
    >
      {media.map((item, index) => {
        const isSelected = index === selectedIndex
        if (isAd(item)) return isSelected && <View key={index} style={styles.adPip} />
        return (
          <TouchableOpacity
            key={index}
            accessibilityRole="button"
            accessibilityLabel={`${index + 1} / ${media.length}`}
            aria-selected={isSelected}
            // Prevents the thumbnail under the finger from dimming while the reader scrolls.
            delayPressIn={isFullScreen ? 400 : undefined}
            onPress={() => {
              // Centre the thumbnail at once. In full screen, the effect above would scroll to it with an animation.
              center(false, index)
              onSelect(index)
            }}
          >
            {Math.abs(index - middle) <= PRELOAD_COUNT ? (
              <BrakmontImage
                uri={item.filename}
                style={[styles.thumbnail, { borderWidth: isSelected ? 4 : 0 }]}
              />
            ) : (
              <View style={styles.thumbnail} />
            )}
          </TouchableOpacity>
        )
      })}
    </ScrollView>
  )
})
