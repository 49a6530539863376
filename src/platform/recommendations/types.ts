/** Starts the service that recommends stories and advertisers' pages. Fails where its SDK is missing. */
export type StartRecommendations = (publisher: string) => Promise<void>

/** One row of recommendations: where it stands on the page, and how it looks. */
export type Placement = { placement: string; mode: string }

export type RecommendationClick = {
  /** The row's mode and its place in the list. */
  itemId: string
  clickUrl: string
  placementName: string
  /** A page of the station's own; the service itself opens all others. */
  isOrganic: boolean
}

/** The rows, each drawn by the service; one that cannot be filled takes no room. */
export type RecommendationUnitsProps = {
  /** The page below which they stand. */
  pageUrl: string
  pageType: string
  placements: Placement[]
  darkMode: boolean
  onClick(click: RecommendationClick): void
}
