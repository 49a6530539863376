import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { hosts } from '@stations/hosts'
import { simulator } from '../simulator.web'
import type { BannerAdViewProps, BannerRequest } from './types'

export type * from './types'

export const hasBannerAds = true

function urlOf({ adUnitID = '', targeting = {} }: BannerRequest, style: BannerAdViewProps['style']) {
  const { width, height } = StyleSheet.flatten(style)
  const query = { iu: adUnitID, sz: `${String(width)}x${String(height)}`, t: JSON.stringify(targeting) }
  return `${hosts.adServer}/banner?${new URLSearchParams(query)}`
}

/** Shows an image from the ad server. For tests, `window.platform.lists.ads` contains the ad requests. */
export function BannerAdView({
  style,
  testID,
  accessibilityLabel,
  onSizeChange,
  onAdLoaded,
  onAdFailedToLoad,
  onAdOpened,
  onAdClosed: _neverOpensOverTheApp,
  ...request
}: BannerAdViewProps) {
  // The banner loads only once, even if its props change.
  const [sent] = useState({ url: urlOf(request, style), request })
  const [hasFailed, setHasFailed] = useState(false)
  useEffect(() => simulator.record('ads', sent.request), [sent])

  return (
    <View style={[style, styles.box]} testID={testID} accessibilityLabel={accessibilityLabel}>
      {!hasFailed && (
        <img
          src={sent.url}
          alt="Advertisement"
          onClick={() => onAdOpened?.()}
          onLoad={({ currentTarget: { naturalWidth, naturalHeight } }) => {
            onSizeChange?.({ width: naturalWidth, height: naturalHeight })
            onAdLoaded?.()
          }}
          onError={() => {
            setHasFailed(true)
            onAdFailedToLoad?.(new Error('The ad cannot be loaded'))
          }}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } })
