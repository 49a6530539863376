import { memo, useEffect, useRef } from 'react'
import { ScrollView, TouchableOpacity, View } from 'react-native'
import { BrakmontImage } from '@/components/kit/BrakmontImage'
import { sidewaysStrip } from '@/components/kit/sidewaysStrip'
import type { GalleryStyles } from './Gallery.styles'
import { isAd, type GalleryMediaItem } from './GalleryMediaItem'
import { getThumbScrollOffset } from './getThumbScrollOffset'

type ThumbnailRailProps = {
  media: GalleryMediaItem[]
  selectedIndex: number
  styles: GalleryStyles
  onSelect(index: number): void
}

/** All pages in small, the selected one in the middle. An ad is a dot, and only while it is selected. */
export const ThumbnailRail = memo(function ThumbnailRail({
  media,
  selectedIndex,
  styles,
  onSelect,
}: ThumbnailRailProps) {
  const rail = useRef<ScrollView>(null)
  const widths = useRef({ viewport: 0, content: 0 })
  const center = (animated: boolean) => {
    const { viewport, content } = widths.current
    if (!viewport || !content) return
    const thumbnailWidth = Number(styles.thumbnail.width)
    const x = getThumbScrollOffset(media, selectedIndex, thumbnailWidth, viewport, content)
    rail.current?.scrollTo({ x, animated })
  }
  const centerLatest = useRef(center)
  useEffect(() => {
    centerLatest.current = center
  })
  useEffect(() => centerLatest.current(true), [selectedIndex])

  return (
    <ScrollView
      {...sidewaysStrip}
      ref={rail}
      testID="thumbnailImages"
      nestedScrollEnabled
      overScrollMode="never"
      contentContainerStyle={{ alignItems: 'center', paddingRight: 10 }}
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
            accessibilityState={{ selected: isSelected }}
            onPress={() => onSelect(index)}
          >
            <BrakmontImage
              uri={item.filename}
              style={[styles.thumbnail, { borderWidth: isSelected ? 4 : 0 }]}
            />
          </TouchableOpacity>
        )
      })}
    </ScrollView>
  )
})
