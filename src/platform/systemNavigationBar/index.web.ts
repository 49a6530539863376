import { simulator } from '../simulator'
import type { SetNavigationBarButtons } from './types'

export const setNavigationBarButtons: SetNavigationBarButtons = (style) =>
  simulator.record('navigationBar', style)
