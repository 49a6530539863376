import { FluidBanner } from './FluidBanner.web'
import type { LoadFluidBanner } from './types'

export type * from './types'

export const loadFluidBanner: LoadFluidBanner = async () => FluidBanner
