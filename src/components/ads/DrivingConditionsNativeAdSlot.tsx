/*
 * Loads the ads SDK on demand and renders its banner component once that is available. An effect
 * starts the load when `enabled` becomes true and puts the component into state; rendering then
 * combines it with the configuration, the theme and the reader's id. Before that, or after a
 * failed load, nothing is rendered and no space is reserved.
 */
import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { selectAdProviderId, selectAdsPublishingId, selectMobileAdsAppId } from '@/config'
import {
  buildDrivingConditionsGamCustomTargeting,
  buildDrivingConditionsGamNativeAdUnitPath,
} from '@/data/ads'
import { useAppSelector } from '@/data/hooks'
import { selectPpid } from '@/data/ppid'
import { useDarkmode } from '@/data/theme'
import { loadFluidBanner, type FluidBanner } from '@/platform/mobileAds'
import { Locators } from '@/theme/Locators'

type DrivingConditionsNativeAdSlotProps = {
  enabled: boolean
  /** URL of the station's website. */
  publisherBaseUrl: string
  /** Path of the weather page on the station's website. */
  navigationPath: string
  drivingRiskScore?: number
}

/** Sponsor's ad for the driving conditions. The ads SDK starts only when such an ad is enabled. */
export function DrivingConditionsNativeAdSlot({
  enabled,
  publisherBaseUrl,
  navigationPath,
  drivingRiskScore = 0,
}: DrivingConditionsNativeAdSlotProps) {
  const [Banner, setBanner] = useState<FluidBanner>()
  const darkMode = useDarkmode()
  const publisherProvidedId = useAppSelector(selectPpid)
  const networkCode = useAppSelector(selectAdProviderId)
  const publishingId = useAppSelector(selectAdsPublishingId)

  useEffect(() => {
    if (!enabled) return
    // Each run of the effect has its own flag, so a load that finishes after unmounting, or after
    // `enabled` has turned false, changes nothing.
    let isGone = false
    loadFluidBanner(selectMobileAdsAppId()).then(
      (loaded) => {
        // React calls a function passed to a state setter as an updater. The wrapper makes it
        // store the component instead of calling it.
        if (!isGone) setBanner(() => loaded)
      },
      () => {
        // If the SDK fails to load, there is no ad.
      },
    )
    return () => {
      isGone = true
    }
  }, [enabled])

  // A loaded `Banner` stays in state when the slot is disabled, so both checks are needed.
  if (!enabled || !Banner) return null
  // In `contentUrl`, one slash joins the two parts: a base that ends in "/" and the path
  // "/weather" don't produce a double slash. An empty `publisherProvidedId` is left out
  // altogether.
  return (
    <View
      testID={Locators.DrivingConditionsNativeAd}
      accessibilityLabel="Driving conditions advertisement"
      className="w-full items-center"
    >
      <Banner
        adUnit={buildDrivingConditionsGamNativeAdUnitPath(networkCode, publishingId)}
        keywords={['weather', 'driving-conditions']}
        contentUrl={`${publisherBaseUrl.replace(/\/$/, '')}/${navigationPath.replace(/^\//, '')}`}
        customTargeting={buildDrivingConditionsGamCustomTargeting({
          navigationPath,
          drivingRiskScore,
          darkMode,
        })}
        {...(publisherProvidedId && { publisherProvidedId })}
      />
    </View>
  )
}
