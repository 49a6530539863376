import type { ComponentType } from 'react'

/** What the ad server is told, to choose an ad. */
export type FluidBannerRequest = {
  adUnit: string
  keywords: string[]
  contentUrl: string
  customTargeting: Record<string, string>
  publisherProvidedId?: string
}

/** An ad as wide as its parent and as high as it needs; when none comes, nothing. */
export type FluidBanner = ComponentType<FluidBannerRequest>

/** Starts the ads SDK and gives its banner; none in a build for a phone without an id for it. */
export type LoadFluidBanner = (appId: string | undefined) => Promise<FluidBanner | undefined>
