import {
  boolean,
  like,
  listOf,
  nullable,
  number,
  withDefault,
  orNull,
  recordOf,
  string,
  type Parser,
  type Parsed,
} from '@/lib/parsers'
import { isNullOrWhitespace } from '@/lib/text'

/** Types of the items in a feed, including those that are not teasers. */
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

/** Keys of the sections that the feed treats specially. */
export enum FeedSectionSlugs {
  TOP_STORIES = '/',
  LOCAL = '/local',
  NATION_WORLD = '/nation-world',
}

/** A news section: its key in the store ("/local"), its path on the site ("/news/local") and its title. */
export type SectionConfig = { section: string; path: string; title: string }

const servedTeaser = recordOf({
  uuid: withDefault(string, ''),
  /** Null for a teaser that opens its `url` instead of a story. */
  storyUuid: orNull(string),
  /** Path on the station's site, or an absolute URL. */
  url: withDefault(string, ''),
  title: withDefault(string, ''),
  summary: withDefault(string, ''),
  /** Milliseconds since the epoch, like `updatedDate`. */
  publishedDate: withDefault(number, 0),
  updatedDate: withDefault(number, 0),
  publishedDateISO8601: withDefault(string, ''),
  updatedDateISO8601: withDefault(string, ''),
  sponsored: withDefault(boolean, false),
  /** Status labels, such as "updated". Only search results show all of them, other cards show the first one. */
  teaserStatus: orNull(listOf(string)),
  videoUrl: orNull(string),
  hasGallery: withDefault(boolean, false),
  categories: orNull(listOf(string)),
  /** Title of the group that contains the story, such as "LOCAL NEWS" on Top Stories. */
  sectionTitle: string,
  sectionName: nullable(string),
  /** Teasers without a size get a small card. */
  cardSize: like(CardSize.LARGE),

  // Image paths of the image service, in several ratios and sizes.
  large1x1Url: nullable(string),
  medium1x1Url: nullable(string),
  large16x9Url: nullable(string),
  medium16x9Url: nullable(string),
  jumbo16x9Url: nullable(string),
  large36x25Url: nullable(string),
  medium36x25Url: nullable(string),
  jumbo36x25Url: nullable(string),
  heroImageUrl: nullable(string),
})

/** A story in a list of the content service. Fields that the app does not read are dropped. */
export type RemoteTeaser = Parsed<typeof servedTeaser>

/** Lists identify teasers by `uuid`. If it is missing, the story's id takes its place, or else the URL. */
export const remoteTeaser: Parser<RemoteTeaser> = (found) => {
  const teaser = servedTeaser(found)
  if (!teaser) return undefined
  const ids = [teaser.uuid, teaser.storyUuid, teaser.url]
  return { ...teaser, uuid: ids.find((id) => !isNullOrWhitespace(id)) ?? '' }
}

/** A `RemoteTeaser` with the image files and read state that the app's lists need. */
export type Teaser = Omit<RemoteTeaser, 'sectionName'> & {
  teaserType: TeaserType.Teaser
  /** Square image: a file name of the image service, or an absolute URL. */
  image: string
  /** Wide image, in the same format. Search results have none. */
  largeTeaserImage?: string
  useNewRendering?: boolean
  isRead?: boolean
}
