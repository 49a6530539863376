/*
 * Replaces the analytics SDK in the browser. The flag `collecting` decides whether events are
 * recorded and whether there is an installation id; user, property and consent changes are
 * recorded either way.
 */
import { simulator } from '../simulator.web'
import type { AnalyticsSdk } from './types'

export type { AnalyticsParams } from './types'

/**
 * True again after each page load, until `setCollectionEnabled` is called.
 */
let collecting = true

/**
 * Records all calls in `window.platform.lists.analytics`. Like the SDK, ignores events while collection is disabled.
 */
export const analyticsSdk: AnalyticsSdk = {
  async logEvent(event, params) {
    if (collecting) simulator.record('analytics', { event, params })
  },
  async setUserId(userId) {
    simulator.record('analytics', { userId })
  },
  async setUserProperty(userProperty, value) {
    simulator.record('analytics', { userProperty, value })
  },
  async setCollectionEnabled(enabled) {
    collecting = enabled
    simulator.record('analytics', { collecting })
  },
  async setConsent(consent) {
    simulator.record('analytics', { consent })
  },
  getAppInstanceId: async () => (collecting ? 'browser' : null),
}
