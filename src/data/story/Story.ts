import {
  boolean,
  listOf,
  required,
  number,
  withDefault,
  recordOf,
  string,
  nonEmptyString,
  type Parsed,
} from '@/lib/parsers'

export type StoryImage = {
  uuid: string
  title: string
  created: string
  description: string
  /** Names of the image's files on the image service. Empty for a missing file. */
  large16x9Filename: string
  originalFilename: string
  orderNumber: number
  useNewRendering: boolean
}

export type StoryVideo = {
  uuid: string
  title: string
  created: string
  description: string
  thumbUrl: string
  url: string
  orderNumber: number
}

/** A topic without a name is dropped, because it can neither be shown nor opened. */
const storyTag = recordOf({
  uuid: withDefault(string, ''),
  name: required(nonEmptyString),
  dimension: string,
  weight: number,
})
export type StoryTag = Parsed<typeof storyTag>

/** Topics of the story in the ad industry's taxonomy. */
const iabTags = recordOf({
  /** `segtax` identifies the edition of the taxonomy. */
  version: recordOf({ segtax: number }),
  tags: listOf(recordOf({ id: required(string) })),
})
export type IabTags = Parsed<typeof iabTags>

/** A story in the app's format, mapped from a `StoryDocument`. */
export type Story = {
  uuid: string
  title: string
  /** A link opens the story only if this status is "published". */
  status: string
  dateLine: string
  byLine: string
  timezone?: string
  /** Date of the first publication. */
  publishedDateTime: string
  /** Date of the latest publication. */
  updatedDateTime: string
  images: StoryImage[]
  /** Contains at most one video. */
  videos: StoryVideo[]
  audios: never[]
  hero?: StoryImage
  teaser?: StoryImage
  html: string
  url: string
  section: string
  keywords: string[]
  galleryAllowed: boolean
  /** File id of the story's audio version. */
  readAloud: string
  isReadAloudChecked: boolean
  tags: StoryTag[]
  biographyDisplayNames: string[]
  /** Section paths under which this station's site lists a story of another station. */
  syndicatedSections: string[]
  heroImageSmall: string
  heroImageLarge: string
  /** Topics for the ads in the story's body. */
  iabTags?: IabTags
}

const remoteImage = recordOf({
  uuid: withDefault(string, ''),
  title: withDefault(string, ''),
  created: withDefault(string, ''),
  caption: string,
  large16x9Url: withDefault(string, ''),
  medium16x9Url: string,
  small1x1Url: string,
  originalUrl: withDefault(string, ''),
  orderNumber: withDefault(number, 0),
})
export type RemoteImage = Parsed<typeof remoteImage>

const remoteVideo = recordOf({
  uuid: withDefault(string, ''),
  title: withDefault(string, ''),
  created: withDefault(string, ''),
  alt: withDefault(string, ''),
  thumbUrl: string,
  url: string,
  orderNumber: withDefault(number, 0),
})
export type RemoteVideo = Parsed<typeof remoteVideo>

const sections = listOf(recordOf({ navigationPath: string }))

const syndicationTarget = recordOf({ site: recordOf({ callLetters: string }), sections })
export type SyndicationTarget = Parsed<typeof syndicationTarget>

/** A story in the format of the content service. */
export const storyDocument = recordOf({
  uuid: withDefault(string, ''),
  pageTitle: string,
  status: string,
  dateLine: string,
  byLine: string,
  originalPublishedDateTime: string,
  publishedDateTime: string,
  richText: required(string),
  canonicalUrl: string,
  canonicalUrlOverride: string,
  primaryTarget: recordOf({ site: recordOf({ siteSlug: string, timezone: string }), sections }),
  images: withDefault(listOf(remoteImage), []),
  videos: withDefault(listOf(remoteVideo), []),
  tags: withDefault(listOf(storyTag), []),
  heroImage: recordOf({ image: remoteImage }),
  teaserImage: recordOf({ image: remoteImage }),
  galleryAllowed: withDefault(boolean, true),
  readAloud: string,
  isReadAloudChecked: withDefault(boolean, false),
  biographyLinks: listOf(recordOf({ displayName: required(string) })),
  syndication: recordOf({ targets: listOf(syndicationTarget) }),
  iabTags,
})
export type StoryDocument = Parsed<typeof storyDocument>
