import type { LoadFluidBanner } from './types'

export type * from './types'

// In a build without the native module, the SDK throws on import, so import it only when it is used.
export const loadFluidBanner: LoadFluidBanner = async (appId) => {
  if (!appId) return undefined
  const { FluidBanner, startSdk } = await import('./SdkBanner')
  await startSdk().catch(() => {
    // Ignore a failed start: the banner logs an error if no ad loads.
  })
  return FluidBanner
}
