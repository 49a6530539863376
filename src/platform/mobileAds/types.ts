import type { ComponentType } from 'react'

/** Data that the ad server uses to choose an ad. */
export type FluidBannerRequest = {
  adUnit: string
  keywords: string[]
  contentUrl: string
  customTargeting: Record<string, string>
  publisherProvidedId?: string
}

/** An ad with the width of its parent and the height that it needs. Renders nothing when no ad loads. */
export type FluidBanner = ComponentType<FluidBannerRequest>

/** Starts the ads SDK and returns its banner. Undefined in an Android build without an app id for the SDK. */
export type LoadFluidBanner = (appId: string | undefined) => Promise<FluidBanner | undefined>
