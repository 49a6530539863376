import { ERRORS } from '@/lib/errors'
import { reportError } from '@/platform/crashReporter'
import { deviceInfo } from '@/platform/deviceInfo'
import { createFlagService } from '@/platform/flags'
import type { FlagContext } from '@/platform/flags/types'
import { selectAppVersion, selectBundleId, selectExtra, selectFlavor } from './buildConfig'
import { fitToDefault, type Served } from './fitToDefault'
import { defaultRemoteConfig, type RemoteConfig } from './remoteConfig'

/** Served in place of a value, it leaves the app's own default in force. */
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

/** Gives every key of the remote configuration its value: the served one, else the app's default. */
export class LaunchDarkly {
  private readonly service = createFlagService(selectExtra().launchDarklyKey)
  private readonly held = new Map<unknown, unknown>()

  constructor() {
    this.service.onChange(() => this.held.clear())
  }

  /** Completes even when the service fails; the app then runs on its defaults. */
  async activate(): Promise<void> {
    try {
      await this.service.identify(await evaluationContext())
    } catch (caught) {
      reportError(caught, ERRORS.APP_LEVEL)
    }
  }

  /**
   * A look-up in memory. A served record or list replaces the default whole; only what has the wrong form in
   * it gives way to the default. What a record lacks is settled by the selector that reads it.
   */
  get<K extends keyof RemoteConfig>(key: K): Served<RemoteConfig[K]> {
    return this.hold(key, () => {
      const defaultValue = defaultRemoteConfig[key]
      const served = this.variation(key, defaultValue)
      const isLeftToApp = served === USE_FROM_APP || (Array.isArray(served) && served.includes(USE_FROM_APP))
      return fitToDefault(isLeftToApp ? undefined : served, defaultValue)
    })
  }

  /**
   * What `read` gives, which is asked once until a served value changes: every open component reads its flags
   * at every change of the store, and the service's client counts and reports each of its answers.
   */
  hold<Value>(name: unknown, read: () => Value): Value {
    if (!this.held.has(name)) this.held.set(name, read())
    return this.held.get(name) as Value
  }

  /** Calls `listener` after each change of the served values; the result removes it. */
  onChange = (listener: () => void) => this.service.onChange(listener)

  track(name: string, data?: Record<string, unknown>, metricValue?: number): void {
    this.service.track(name, data, metricValue)
  }

  /** Whether the service has answered by now, in this run or an earlier one. */
  hasServed = () => this.hold('hasServed', () => Object.keys(this.getAll() ?? {}).length > 0)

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
