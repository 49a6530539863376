import {
  getAnalytics,
  getAppInstanceId,
  logEvent,
  setAnalyticsCollectionEnabled,
  setConsent,
  setUserId,
  setUserProperty,
} from '@react-native-firebase/analytics'
import type { AnalyticsParams, AnalyticsSdk } from './types'

export type { AnalyticsParams } from './types'

/**
 * Maximum lengths of event values and user properties. The SDK drops longer strings, and drops a whole screen view if
 * the screen's name is too long.
 */
const MAX_VALUE_LENGTH = 100
const MAX_PROPERTY_LENGTH = 36

/** Truncates a string without splitting an emoji, which takes two UTF-16 code units. */
const cut = (text: string, longest: number) => text.slice(0, longest).replace(/[\uD800-\uDBFF]$/, '')

const cutValues = (params: AnalyticsParams): AnalyticsParams =>
  Object.fromEntries(
    Object.entries(params).map(([name, value]) => [
      name,
      typeof value === 'string' ? cut(value, MAX_VALUE_LENGTH) : value,
    ]),
  )

export const analyticsSdk: AnalyticsSdk = {
  logEvent: async (name, params) => logEvent(getAnalytics(), name, cutValues(params)),
  // The SDK rejects an empty id and would keep the id of the previous reader, so clear the id with null.
  setUserId: async (id) => setUserId(getAnalytics(), id || null),
  setUserProperty: async (name, value) =>
    setUserProperty(getAnalytics(), name, value && cut(value, MAX_PROPERTY_LENGTH)),
  setCollectionEnabled: async (enabled) => setAnalyticsCollectionEnabled(getAnalytics(), enabled),
  setConsent: async (consent) => setConsent(getAnalytics(), consent),
  getAppInstanceId: async () => getAppInstanceId(getAnalytics()),
}
