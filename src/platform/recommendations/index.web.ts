/*
 * Records the publisher in the simulator instead of starting an SDK.
 */
import { simulator } from '../simulator'
import type { StartRecommendations } from './types'

export const startRecommendations: StartRecommendations = async (publisher) =>
  simulator.record('recommendations', { started: publisher })
