/** Starts the service that recommends stories and advertisers' pages. Rejects when its SDK is missing. */
export type StartRecommendations = (publisher: string) => Promise<void>

/** A row of recommendations: its position on the page, and its layout. */
export type Placement = { placement: string; mode: string }

export type RecommendationClick = {
  /** Layout of the row, and its index among the page's rows, as `{mode}-{index}`. */
  itemId: string
  clickUrl: string
  placementName: string
  /** Whether the recommended page belongs to the station. The app opens such pages, and the SDK opens all others. */
  isOrganic: boolean
}

/** Props of a list with rows of recommendations. A row without content takes up no space. */
export type RecommendationUnitsProps = {
  /** URL of the page that shows the recommendations. */
  pageUrl: string
  pageType: string
  placements: Placement[]
  darkMode: boolean
  onClick(click: RecommendationClick): void
}
