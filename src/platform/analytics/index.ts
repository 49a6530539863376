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

/** The SDK drops what is longer, and with a screen's name the whole view of that screen. */
const LONGEST_VALUE = 100
const LONGEST_PROPERTY = 36

/** The first letters of a text. One that takes two places, such as an emoji, is not cut in the middle. */
const cut = (text: string, longest: number) => text.slice(0, longest).replace(/[\uD800-\uDBFF]$/, '')

const cutValues = (params: AnalyticsParams): AnalyticsParams =>
  Object.fromEntries(
    Object.entries(params).map(([name, value]) => [
      name,
      typeof value === 'string' ? cut(value, LONGEST_VALUE) : value,
    ]),
  )

export const analyticsSdk: AnalyticsSdk = {
  logEvent: async (name, params) => logEvent(getAnalytics(), name, cutValues(params)),
  // An empty id is refused, and the last reader's would stay.
  setUserId: async (id) => setUserId(getAnalytics(), id || null),
  setUserProperty: async (name, value) =>
    setUserProperty(getAnalytics(), name, value && cut(value, LONGEST_PROPERTY)),
  setCollectionEnabled: async (enabled) => setAnalyticsCollectionEnabled(getAnalytics(), enabled),
  setConsent: async (consent) => setConsent(getAnalytics(), consent),
  getAppInstanceId: async () => getAppInstanceId(getAnalytics()),
}
