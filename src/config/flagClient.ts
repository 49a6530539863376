import { ERRORS } from '@/lib/errors'
import { reportError } from '@/platform/crashReporter'
import { deviceInfo } from '@/platform/deviceInfo'
import { createFlagService } from '@/platform/flags'
import type { FlagContext } from '@/platform/flags/types'
import { selectAppVersion, selectBundleId, selectExtra, selectFlavor } from './buildConfig'
import { fitToDefault, type Served } from './fitToDefault'
import { defaultRemoteConfig, type RemoteConfig } from './remoteConfig'

/** The service sends this string instead of a value to keep the app's default. */
const USE_FROM_APP = 'USE_FROM_APP'

async function evaluationContext(): Promise<FlagContext> {
  const deviceId = await deviceInfo.getUniqueId().catch(() => '')
  const flavor = selectFlavor()
  return {
    kind: 'multi',
    user: { key: `user-${deviceId}`, flavor },
    application: { key: selectBundleId(), flavor, version: selectAppVersion() },
    device: { key: 'android', os: 'android' },
  }
}

/** Provides a value for every key of the remote configuration: the served value, or the app's default. */
export class LaunchDarkly {
  private readonly service = createFlagService(selectExtra().launchDarklyKey)
  private readonly cache = new Map<unknown, unknown>()

  constructor() {
    this.service.onChange(() => this.cache.clear())
  }

  /** Loads the flags for this device. Also resolves if this fails, because the app can use cached or default values. */
  async activate(): Promise<void> {
    try {
      await this.service.identify(await evaluationContext())
    } catch (caught) {
      reportError(caught, ERRORS.APP_LEVEL)
    }
  }

  /**
   * Returns the served value, or the default if the value is missing or has the wrong type. In a served object, also
   * replaces fields of the wrong type, but doesn't add missing fields. Each selector adds these itself.
   */
  get<K extends keyof RemoteConfig>(key: K): Served<RemoteConfig[K]> {
    return this.memoize(key, () => {
      const defaultValue = defaultRemoteConfig[key]
      const served = this.variation(key, defaultValue)
      const isLeftToApp = served === USE_FROM_APP || (Array.isArray(served) && served.includes(USE_FROM_APP))
      return fitToDefault(isLeftToApp ? undefined : served, defaultValue)
    })
  }

  /**
   * Caches the result of `read` until a served value changes. Components read their flags at each change of the store,
   * and without the cache, the service's client would count and report each read.
   */
  memoize<Value>(name: unknown, read: () => Value): Value {
    if (!this.cache.has(name)) this.cache.set(name, read())
    return this.cache.get(name) as Value
  }

  /** Calls `listener` after each change of the served values. Returns a function that removes the listener. */
  onChange = (listener: () => void) => this.service.onChange(listener)

  track(name: string, data?: Record<string, unknown>, metricValue?: number): void {
    this.service.track(name, data, metricValue)
  }

  /** Whether the service has sent any values, in this run of the app or an earlier one. */
  hasServed = () => this.memoize('hasServed', () => Object.keys(this.getAll() ?? {}).length > 0)

  getAll(): Record<string, unknown> | undefined {
    return this.service.allFlags()
  }

  private variation(key: string, defaultValue: unknown): unknown {
    switch (typeof defaultValue) {
      case 'string':
        return this.service.stringVariation(key, defaultValue)
      case 'number':
        return this.service.numberVariation(key, defaultValue)
      case 'boolean':
        return this.service.boolVariation(key, defaultValue)
      default:
        return this.service.jsonVariation(key, defaultValue)
    }
  }
}

export const ld = new LaunchDarkly()
export default ld

/** Counts a metric event for the flag service's experiments. */
export const trackEvent = (name: string, data?: Record<string, unknown>, metricValue?: number) =>
  ld.track(name, data, metricValue)
