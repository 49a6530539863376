import {
  flag,
  like,
  listOf,
  nullable,
  number,
  or,
  orNull,
  recordOf,
  text,
  type Kind,
  type Of,
} from '@/lib/kinds'
import { isNullOrWhitespace } from '@/lib/text'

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

const servedTeaser = recordOf({
  uuid: or(text, ''),
  /** Without one, the teaser leads to its `url`. */
  storyUuid: orNull(text),
  /** A path on the station's site, or a full link. */
  url: or(text, ''),
  title: or(text, ''),
  summary: or(text, ''),
  /** Milliseconds since the epoch, as `updatedDate`. */
  publishedDate: or(number, 0),
  updatedDate: or(number, 0),
  publishedDateISO8601: or(text, ''),
  updatedDateISO8601: or(text, ''),
  sponsored: or(flag, false),
  /** Cards show the first one. */
  teaserStatus: orNull(listOf(text)),
  videoUrl: orNull(text),
  hasGallery: or(flag, false),
  categories: orNull(listOf(text)),
  /** The title of the group in which the story came. */
  sectionTitle: text,
  sectionName: nullable(text),
  /** Without one, the card is small. */
  cardSize: like(CardSize.LARGE),

  // Paths of the picture at the image service, in several ratios and sizes.
  large1x1Url: nullable(text),
  medium1x1Url: nullable(text),
  large16x9Url: nullable(text),
  medium16x9Url: nullable(text),
  jumbo16x9Url: nullable(text),
  large36x25Url: nullable(text),
  medium36x25Url: nullable(text),
  jumbo36x25Url: nullable(text),
  heroImageUrl: nullable(text),
})

/** A story as the content service lists it; it holds more than the app reads. */
export type RemoteTeaser = Of<typeof servedTeaser>

/** Lists tell teasers apart by `uuid`. One that comes without goes by its story's, else by its link. */
export const remoteTeaser: Kind<RemoteTeaser> = (found) => {
  const teaser = servedTeaser(found)
  if (!teaser) return undefined
  const ids = [teaser.uuid, teaser.storyUuid, teaser.url]
  return { ...teaser, uuid: ids.find((id) => !isNullOrWhitespace(id)) ?? '' }
}

/** A story as a list shows it. */
export type Teaser = Omit<RemoteTeaser, 'sectionName'> & {
  teaserType: TeaserType.Teaser
  /** The square picture: a file of the image service, or a full address. */
  image: string
  /** The wide picture, likewise. Search results have none. */
  largeTeaserImage?: string
  useNewRendering?: boolean
  isRead?: boolean
}
