/*
 * Shows one banner on the weather screen. The ad unit and navigation path come from a hook shared
 * with the driving card, and the position tells the two banners apart in the targeting data.
 */
import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { AdSize, ConnectedViewportAwareBanner, PAGE_TYPES } from '@/components/ads'
import { selectBundleId } from '@/config'
import { useAppSelector } from '@/data/hooks'
import { selectAdStrings } from '@/data/strings'
import { useWeatherAdUnit } from './useWeatherAdUnit'

type WeatherAdProps = {
  /** Position of the ad among the screen's ads. */
  pos: '1' | '2'
  label: string
}

export function WeatherAd({ pos, label }: WeatherAdProps) {
  const { navigationPath, adUnit } = useWeatherAdUnit()
  const strings = useAppSelector(selectAdStrings)
  // Rebuilt just when the position or path changes, so a render for another reason, such as new
  // strings, passes the banner the same targeting object.
  const targetingInfo = useMemo(
    () => ({
      pos,
      path: navigationPath,
      page: PAGE_TYPES.weather,
      kw: ['weather'],
      bundle_id: selectBundleId(),
    }),
    [pos, navigationPath],
  )
  return (
    <View style={styles.ad}>
      <ConnectedViewportAwareBanner
        accessibilityLabel={label}
        adUnit={adUnit}
        targetingInfo={targetingInfo}
        strings={strings}
        adSize={AdSize.FLEX}
        textBottomMargin={false}
        showBorderBottom={false}
      />
    </View>
  )
}

const styles = StyleSheet.create({ ad: { alignItems: 'center', marginVertical: 10 } })
