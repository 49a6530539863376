/*
 * Serves flags from the LaunchDarkly client, or from the local client when EXPO_PUBLIC_SIMULATOR
 * is set, so callers work with one FlagService either way.
 */
import { AutoEnvAttributes, ReactNativeLDClient } from '@launchdarkly/react-native-client-sdk'
import { createLocalFlagService } from './localFlagService'
import type { FlagService } from './types'

export function createFlagService(mobileKey: string): FlagService {
  // With the simulator, flags come from the local services. The flag service's own client can't connect to them.
  if (process.env.EXPO_PUBLIC_SIMULATOR) return createLocalFlagService(() => {})
  // The context passed to `identify` already describes the application and the device, so the SDK
  // adds no attributes of its own.
  const client = new ReactNativeLDClient(mobileKey, AutoEnvAttributes.Disabled)
  return {
    // The SDK takes this timeout in seconds.
    identify: (context) => client.identify(context, { timeout: 5 }),
    stringVariation: (key, defaultValue) => client.stringVariation(key, defaultValue),
    numberVariation: (key, defaultValue) => client.numberVariation(key, defaultValue),
    boolVariation: (key, defaultValue) => client.boolVariation(key, defaultValue),
    jsonVariation: (key, defaultValue) => client.jsonVariation(key, defaultValue),
    track: (name, data, metricValue) => client.track(name, data, metricValue),
    onChange(listener) {
      client.on('change', listener)
      // Removal works by function identity, so it needs the same `listener` that was registered.
      return () => client.off('change', listener)
    },
    allFlags: () => client.allFlags(),
  }
}
