import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import { DfpAd } from '@/components/ads'
import { AdSize, SHORTS_AD_UNIT_EXTRA, useAdUnit } from '@/data/ads'
import type { TeaserAd } from '@/data/feeds'
import { useAppSelector } from '@/data/hooks'
import { selectAdStrings } from '@/data/strings'
import type { ShortPageProps } from '../ShortPageProps'

/** Page with an ad. Captures horizontal drags, because the ad could mistake them for taps. */
export function ShortsDfpAd({ item, index, path }: ShortPageProps<TeaserAd>) {
  const adUnit = useAdUnit({ path })
  const hold = useMemo(() => Gesture.Pan().failOffsetY([-10, 10]).activeOffsetX([-20, 20]), [])
  return (
    <GestureDetector gesture={hold} touchAction="pan-y">
      <View style={styles.page}>
        <View style={styles.ad}>
          <DfpAd
            itemData={item}
            index={index}
            adUnit={`${adUnit}/${SHORTS_AD_UNIT_EXTRA}`}
            advertisementStrings={useAppSelector(selectAdStrings)}
            adSizeOverride={AdSize.LARGE_FLEX}
          />
        </View>
      </View>
    </GestureDetector>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  // Centres the ad. If the page is too small for the ad, its label at the top stays visible.
  ad: { marginVertical: 'auto' },
})
