import {
  getAnalytics,
  getAppInstanceId,
  logEvent,
  setAnalyticsCollectionEnabled,
  setConsent,
  setUserId,
  setUserProperty,
} from '@react-native-firebase/analytics'
import type { AnalyticsSdk } from './types'

export type { AnalyticsParams } from './types'

export const analyticsSdk: AnalyticsSdk = {
  logEvent: async (name, params) => logEvent(getAnalytics(), name, params),
  // An empty id is refused, and the last reader's would stay.
  setUserId: async (id) => setUserId(getAnalytics(), id || null),
  setUserProperty: async (name, value) => setUserProperty(getAnalytics(), name, value),
  setCollectionEnabled: async (enabled) => setAnalyticsCollectionEnabled(getAnalytics(), enabled),
  setConsent: async (consent) => setConsent(getAnalytics(), consent),
  getAppInstanceId: async () => getAppInstanceId(getAnalytics()),
}
