/*
 * Uses the local flag client in the browser and records each tracked event with the simulator.
 */
import { simulator } from '../simulator.web'
import { createLocalFlagService } from './localFlagService'
import type { FlagService } from './types'

export const createFlagService = (_mobileKey: string): FlagService =>
  createLocalFlagService((name, data, metricValue) =>
    simulator.record('flagEvents', { name, data, metricValue }),
  )
