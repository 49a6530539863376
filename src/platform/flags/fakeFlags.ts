import { createEvent } from '@/lib/createEvent'
import type { FlagService } from './types'

/**
 * Flags that the flag service serves in a unit test, by key. To use them, the test mocks the service's module:
 *
 *   jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))
 */
export const served: Record<string, unknown> = {}
const changed = createEvent()

export function serveOnly(flags: Record<string, unknown> = {}) {
  for (const key in served) delete served[key]
  Object.assign(served, flags)
  changed.emit()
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
    onChange: changed.listen,
    allFlags: () => served,
  }
}
