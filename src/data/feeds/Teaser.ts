/** What an item of a list is. */
export enum TeaserType {
  Teaser = 0,
  DfpAd = 1,
  NativeAd = 2,
  Alert = 3,
  GeneralAlertScroller = 5,
  Custom = 6,
  WeatherWidget = 7,
  StoryShortsScroller = 8,
  ShortsFeedback = 9,
}

export enum CardSize {
  LARGE,
  SMALL,
}

/** The keys of the sections that the feed treats specially. */
export enum FeedSectionSlugs {
  TOP_STORIES = '/',
  LOCAL = '/local',
  NATION_WORLD = '/nation-world',
}

/** A section of the news: its key in the store ("/local"), its path on the site ("/news/local"), its title. */
export type SectionConfig = { section: string; path: string; title: string }

type StoryFields = {
  uuid: string
  /** Without one, the teaser leads to its `url`. */
  storyUuid: string | null
  /** A path on the station's site, or a full link. */
  url: string
  title: string
  summary: string
  /** Milliseconds since the epoch, as `updatedDate`. */
  publishedDate: number
  updatedDate: number
  publishedDateISO8601: string
  updatedDateISO8601: string
  sponsored: boolean
  /** Cards show the first one. */
  teaserStatus: string[] | null
  videoUrl: string | null
  hasGallery: boolean
  categories: string[] | null
}

/** Paths of the picture at the image service, in several ratios and sizes. */
export type ImageRenditions = Partial<
  Record<
    | 'large1x1Url'
    | 'medium1x1Url'
    | 'large16x9Url'
    | 'medium16x9Url'
    | 'jumbo16x9Url'
    | 'large36x25Url'
    | 'medium36x25Url'
    | 'jumbo36x25Url'
    | 'heroImageUrl',
    string | null
  >
>

/** A story as the content service lists it; it holds more than the app reads. */
export type RemoteTeaser = StoryFields &
  ImageRenditions & { sectionName?: string | null; sectionTitle?: string; cardSize?: CardSize }

/** A story as a list shows it. */
export type Teaser = StoryFields &
  ImageRenditions & {
    teaserType: TeaserType.Teaser
    /** The square picture: a file of the image service, or a full address. */
    image: string
    /** The wide picture, likewise. Search results have none. */
    largeTeaserImage?: string
    useNewRendering?: boolean
    /** Without one, the card is small. */
    cardSize?: CardSize
    /** The title of the group in which the story came. */
    sectionTitle?: string
    isRead?: boolean
  }
