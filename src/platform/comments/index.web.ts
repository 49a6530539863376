import { simulator } from '../simulator'
import type { StartComments } from './types'

export const startComments: StartComments = async (spotId) =>
  simulator.record('comments', { started: spotId })
