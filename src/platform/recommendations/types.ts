/** Starts the service that recommends stories and advertisers' pages. Fails where its SDK is missing. */
export type StartRecommendations = (publisher: string) => Promise<void>
