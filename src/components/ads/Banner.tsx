import { useState } from 'react'
import { selectPropertyConfig, selectQuorvexZoneIds } from '@/config'
import type { AdSize } from '@/data/ads'
import { BannerAdView, type AdMeasures, type BannerAdViewProps } from '@/platform/ads'
import { combineIabTagValues, type IabTags } from './iabTags'

/** Space that an ad may need around the size that it reports. */
const SPARE = 5

type BannerProps = Omit<
  BannerAdViewProps,
  'zoneId' | 'testMode' | 'callLetters' | 'city' | 'iabValues' | 'segtax'
> & { adSize: AdSize; iabTags?: IabTags }

/** An ad, which loads once. It takes the caller's box until it tells its own size. */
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
