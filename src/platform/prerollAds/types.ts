/** The service that chooses ads. The app calls it before a video plays. */
export type PrerollAds = {
  /** Returns additional parameters for the ad tag of this zone, or null when there are none. */
  getQuorvexAdTagCustomParams(zoneId: string, isTest: boolean): Promise<Record<string, string> | null>
}
