import type { LoadFluidBanner } from './types'

export type * from './types'

// The SDK's code fails at once in a build without its native side, so it is loaded where it is used.
export const loadFluidBanner: LoadFluidBanner = async (appId) => {
  if (!appId) return undefined
  const { FluidBanner, startSdk } = await import('./SdkBanner')
  await startSdk().catch(() => {
    // The banner tells by itself whether there is an ad.
  })
  return FluidBanner
}
