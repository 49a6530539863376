import type { LoadFluidBanner } from './types'

export type * from './types'

// In a build without the native module, the SDK throws on import, so import it only when it is used.
export const loadFluidBanner: LoadFluidBanner = async (appId) => {
  if (!appId) return undefined
  const { FluidBanner, startSdk } = await import('./SdkBanner')
  await startSdk().catch(() => {
    // The banner reports by itself if no ad loads.
  })
  return FluidBanner
}
