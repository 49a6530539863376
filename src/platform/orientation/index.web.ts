import { simulator } from '../simulator.web'
import type { ScreenOrientation } from './types'

/** Browsers can only lock the orientation in full screen, so the calls are only recorded. */
export const screenOrientation: ScreenOrientation = {
  lockScreenToPortrait: async () => simulator.record('orientation', 'portrait'),
  lockScreenToLandscape: async () => simulator.record('orientation', 'landscape'),
  unlockScreenOrientation: async () => simulator.record('orientation', 'free'),
}
