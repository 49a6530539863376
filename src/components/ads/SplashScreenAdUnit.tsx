/*
 * Shows a sponsor's banner on the splash screen and tells the caller when it has been visible long
 * enough or has failed. A load starts a timer, and `onAdLoaded` is called only when that runs out,
 * whereas an error is passed on at once. With the flag off, no ad is mounted and neither callback
 * is called, so the caller can't depend on them alone to move on. The connected variant adds the
 * flag, texts, theme and targeting.
 */
import { useEffect, useMemo, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { selectAppVersion, selectFfEnableSplashScreenAdUnit } from '@/config'
import { AdSize } from '@/data/ads'
import { useAppSelector } from '@/data/hooks'
import { selectAdStrings, selectSplashScreenStrings } from '@/data/strings'
import { selectAdTheme } from '@/data/theme'
import { DFPDisplayAd, type DFPDisplayAdProps } from './DFPDisplayAd'

/** Time for which the loaded ad is visible before `onAdLoaded` is called. */
const SHOWN_MS = 3000

type SplashScreenAdUnitProps = {
  adUnit: string
  ffEnableSplashScreenAdUnit?: boolean
  strings: DFPDisplayAdProps['strings']
  splashScreenStrings: { sponsoredby: string }
  adTheme?: DFPDisplayAdProps['theme']
  textBottomMargin?: boolean
  targetingInfo?: DFPDisplayAdProps['targetingInfo']
  /** Called when the loaded ad has been visible for `SHOWN_MS`. */
  onAdLoaded: () => void
  onError: () => void
}

/** Sponsor's banner on the splash screen. Without `ffEnableSplashScreenAdUnit`, an empty box of the same size. */
export function SplashScreenAdUnit({
  ffEnableSplashScreenAdUnit = false,
  strings,
  splashScreenStrings,
  adTheme,
  textBottomMargin = true,
  onAdLoaded,
  onError,
  ...adProps
}: SplashScreenAdUnitProps) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // Without this cleanup, `onAdLoaded` could still be called after the splash screen has gone.
  useEffect(() => () => clearTimeout(timer.current), [])

  const label = splashScreenStrings.sponsoredby
  // Only the label above the ad changes; the other strings pass through.
  const splashStrings = useMemo(() => ({ ...strings, advertisement: label }), [strings, label])

  return (
    <View style={styles.box}>
      {ffEnableSplashScreenAdUnit && (
        <DFPDisplayAd
          {...adProps}
          isSplash
          showBorderBottom={false}
          textBottomMargin={textBottomMargin}
          adSize={AdSize.LARGE_BANNER}
          theme={adTheme}
          strings={splashStrings}
          onAdLoaded={() => {
            // Another load event restarts the wait: loads at 0 and 2000 ms lead to a single call,
            // at 5000 ms.
            clearTimeout(timer.current)
            timer.current = setTimeout(onAdLoaded, SHOWN_MS)
          }}
          onError={onError}
        />
      )}
    </View>
  )
}

type ConnectedProps = Pick<SplashScreenAdUnitProps, 'adUnit' | 'onAdLoaded' | 'onError'>

export function ConnectedSplashScreenAdUnit(props: ConnectedProps) {
  // One object for the life of the component: `DFPDisplayAd` computes its targeting again whenever
  // it gets a new one.
  const targetingInfo = useMemo(() => ({ appVersionId: selectAppVersion() }), [])
  return (
    <SplashScreenAdUnit
      {...props}
      targetingInfo={targetingInfo}
      ffEnableSplashScreenAdUnit={useAppSelector(selectFfEnableSplashScreenAdUnit)}
      strings={useAppSelector(selectAdStrings)}
      splashScreenStrings={useAppSelector(selectSplashScreenStrings)}
      adTheme={useAppSelector(selectAdTheme)}
    />
  )
}

/**
 * The box has the 320 by 100 that a `LARGE_BANNER` starts with, so the space is the same with and
 * without an ad. Its absolute position keeps it from moving the other content.
 */
const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    bottom: 66,
    width: 320,
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
