/** Converts any caught value to an `Error` with a message. */
export function toError(value: unknown): Error {
  // Returned as it is, so its class and stack are kept.
  if (value instanceof Error) return value
  if (typeof value === 'string') return new Error(value)
  // Error-like objects can fail `instanceof` and still carry a message. It may have any type, so
  // `String` converts it: a message of 404 becomes "404".
  if (typeof value === 'object' && value !== null && 'message' in value)
    return new Error(String(value.message))
  try {
    // `JSON.stringify` returns undefined for undefined, functions and symbols, and `String` then
    // supplies the text.
    return new Error(JSON.stringify(value) ?? String(value))
  } catch {
    // Circular objects and BigInt values make `JSON.stringify` throw; 5n becomes "5" here.
    return new Error(String(value))
  }
}

/** Categories for error reports. */
export const ERRORS = {
  APP_LEVEL: 'App Level Error',
  VERSION_COMPARE: 'Version Compare Error',
  NETWORK: 'Network Error',
  ALERT_FETCH: 'Alert Fetch Error',
  SEARCH_FETCH: 'Search Fetch Error',
  TEASER_FETCH: 'Teaser Fetch Error',
  STORY_FETCH: 'Story Fetch Error',
  STORY_URL: 'Story URL Error',
  WATCH_FETCH: 'Watch Fetch Error',
  LIVE_THUMBNAIL: 'Live Thumbnail Error',
  AD_TRACKING_INFO: 'Ad Tracking Info Error',
  NOTIFICATION_PERMISSION: 'Notification Permission Error',
  OS_PERMISSIONS: 'OS Permissions Error',
  OPEN_URL: 'Open URL Error',
  OPT_IN_CARD_DISMISSED_STATUS: 'Opt-In Card Dismissed Status Error',
  SHARE: 'Share Error',
  TABOOLA_NAVIGATION: 'Recommendation Navigation Error',
  REQUESTED_PERMISSIONS: 'hasRequestedPermissions error',
  TOPIC_SUBSCRIPTION: 'Topic Subscription Error',
  TEST: 'test recordError',
  QUORVEX_ZONE_IDS: 'Ad Zone Ids Error',
} as const

/**
 * A union of the texts, not of the keys: 'Network Error' fits, 'NETWORK' does not.
 */
export type ErrorCategory = (typeof ERRORS)[keyof typeof ERRORS]
