export type AnalyticsParams = Record<string, string | number | boolean | null | undefined>

type AnalyticsConsent = {
  analytics_storage: boolean
  ad_storage: boolean
  ad_user_data: boolean
  ad_personalization: boolean
}

/** The analytics SDK. Every call can reject. */
export type AnalyticsSdk = {
  logEvent(name: string, params: AnalyticsParams): Promise<void>
  /** Null clears the id. */
  setUserId(id: string | null): Promise<void>
  /** Null clears the property. */
  setUserProperty(name: string, value: string | null): Promise<void>
  setCollectionEnabled(enabled: boolean): Promise<void>
  setConsent(consent: AnalyticsConsent): Promise<void>
  /** Id of this installation at the analytics service. Null while collection is disabled. */
  getAppInstanceId(): Promise<string | null>
}
