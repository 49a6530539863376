import { StyleSheet, View } from 'react-native'
import { DfpAd } from '@/components/ads'
import { AdSize, SHORTS_AD_UNIT_EXTRA, useAdUnit } from '@/data/ads'
import type { TeaserAd } from '@/data/feeds'
import { useAppSelector } from '@/data/hooks'
import { selectAdStrings } from '@/data/strings'
import type { ShortPageProps } from '../ShortPageProps'

/** An ad as a page. */
export function ShortsDfpAd({ item, index, path }: ShortPageProps<TeaserAd>) {
  const adUnit = useAdUnit({ path })
  return (
    <View style={styles.page}>
      <DfpAd
        itemData={item}
        index={index}
        adUnit={`${adUnit}/${SHORTS_AD_UNIT_EXTRA}`}
        advertisementStrings={useAppSelector(selectAdStrings)}
        adSizeOverride={AdSize.LARGE_FLEX}
      />
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center' } })
