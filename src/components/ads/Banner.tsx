import { useState } from 'react'
import { selectPropertyConfig, selectQuorvexZoneIds } from '@/config'
import type { AdSize } from '@/data/ads'
import { BannerAdView, type AdMeasures, type BannerAdViewProps } from '@/platform/ads'
import { combineIabTagValues, type IabTags } from './iabTags'

/** Extra width and height, because an ad may need more space than the size that it reports. */
const SPARE = 5

type BannerProps = Omit<
  BannerAdViewProps,
  'zoneId' | 'testMode' | 'callLetters' | 'city' | 'iabValues' | 'segtax'
> & { adSize: AdSize; iabTags?: IabTags }

/** Display ad that loads once, when it is mounted. Until the ad reports its own size, it has the size from `style`. */
export function Banner({ adSize, iabTags, style, onSizeChange, ...props }: BannerProps) {
  const [{ id, location, zoneIds }] = useState(() => ({
    ...selectPropertyConfig(),
    zoneIds: selectQuorvexZoneIds(),
  }))
  const [measures, setMeasures] = useState<AdMeasures>()

  return (
    <BannerAdView
      {...props}
      zoneId={zoneIds[adSize]}
      testMode={false}
      callLetters={id}
      city={location.city}
      iabValues={combineIabTagValues(iabTags)}
      segtax={iabTags?.version?.segtax}
      style={[style, measures]}
      onSizeChange={(reported) => {
        setMeasures({ width: reported.width + SPARE, height: reported.height + SPARE })
        onSizeChange?.(reported)
      }}
    />
  )
}
