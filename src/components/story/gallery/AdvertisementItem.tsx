/*
 * Renders an ad page that stays empty until it is first selected and then keeps its ad for as long
 * as it is mounted, even when the reader swipes on.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { DFPDisplayAd } from '@/components/ads'
import { useViewAdUnit } from '@/data/ads'
import type { GalleryAd } from './GalleryMediaItem'

type AdvertisementItemProps = { item: GalleryAd; index: number; isSelected: boolean }

/** Gallery page with an ad. The ad loads when the reader reaches the page, not before. */
export function AdvertisementItem({ item, index, isSelected }: AdvertisementItemProps) {
  const [wasSelected, setWasSelected] = useState(isSelected)
  // Setting state during rendering makes React render again at once. The check of `wasSelected`
  // prevents an endless loop.
  if (isSelected && !wasSelected) setWasSelected(true)
  // Hooks must run on each render, so this stays outside the condition below.
  const adUnit = useViewAdUnit(item.adUnit, 'gallery')
  return (
    <View style={styles.page} testID={`render-hero-item-${index}`}>
      {wasSelected && (
        <DFPDisplayAd
          adUnit={adUnit}
          targetingInfo={item.targetingInfo}
          strings={item.strings}
          textBottomMargin={item.textBottomMargin}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } })
