import type { FlagService } from './types'

/**
 * What the flag service serves in a unit test, by key. The test puts this in the service's place:
 *
 *   jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))
 */
export const served: Record<string, unknown> = {}
const listeners = new Set<() => void>()

export function serveOnly(flags: Record<string, unknown> = {}) {
  for (const key in served) delete served[key]
  Object.assign(served, flags)
  listeners.forEach((listener) => listener())
}

export function createFlagService(): FlagService {
  const variation = <T>(key: string, defaultValue: T) => (key in served ? (served[key] as T) : defaultValue)
  return {
    identify: async () => {},
    stringVariation: variation,
    numberVariation: variation,
    boolVariation: variation,
    jsonVariation: variation,
    track() {},
    onChange(listener) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
    allFlags: () => served,
  }
}
