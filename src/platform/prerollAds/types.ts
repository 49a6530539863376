/** The service that chooses ads, asked before a video plays. */
export type PrerollAds = {
  /** What the ad server is told for this zone besides the tag's own parameters; null for nothing. */
  getQuorvexAdTagCustomParams(zoneId: string, isTest: boolean): Promise<Record<string, string> | null>
}
