import { simulator } from '../simulator.web'
import type { ScreenOrientation } from './types'

/** A browser turns its window only in full screen, so the wish is just recorded. */
export const screenOrientation: ScreenOrientation = {
  lockScreenToPortrait: async () => simulator.record('orientation', 'portrait'),
  lockScreenToLandscape: async () => simulator.record('orientation', 'landscape'),
  unlockScreenOrientation: async () => simulator.record('orientation', 'free'),
}
