import { flag, listOf, needed, number, or, recordOf, text, words, type Of } from '@/lib/kinds'

export type StoryImage = {
  uuid: string
  title: string
  created: string
  description: string
  /** File names of the image service. Empty when there is no image. */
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
const storyTag = recordOf({ uuid: or(text, ''), name: needed(words), dimension: text, weight: number })
export type StoryTag = Of<typeof storyTag>

/** Topics of the story in the ad industry's taxonomy. */
const iabTags = recordOf({
  /** `segtax` identifies the edition of the taxonomy. */
  version: recordOf({ segtax: number }),
  tags: listOf(recordOf({ id: needed(text) })),
})
export type IabTags = Of<typeof iabTags>

/** A story in the app's format, mapped from a `StoryDocument`. */
export type Story = {
  uuid: string
  title: string
  /** A link opens a story only if its status is "published". */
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
  uuid: or(text, ''),
  title: or(text, ''),
  created: or(text, ''),
  caption: text,
  large16x9Url: or(text, ''),
  medium16x9Url: text,
  small1x1Url: text,
  originalUrl: or(text, ''),
  orderNumber: or(number, 0),
})
export type RemoteImage = Of<typeof remoteImage>

const remoteVideo = recordOf({
  uuid: or(text, ''),
  title: or(text, ''),
  created: or(text, ''),
  alt: or(text, ''),
  thumbUrl: text,
  url: text,
  orderNumber: or(number, 0),
})
export type RemoteVideo = Of<typeof remoteVideo>

const sections = listOf(recordOf({ navigationPath: text }))

const syndicationTarget = recordOf({ site: recordOf({ callLetters: text }), sections })
export type SyndicationTarget = Of<typeof syndicationTarget>

/** A story in the format of the content service. */
export const storyDocument = recordOf({
  uuid: or(text, ''),
  pageTitle: text,
  status: text,
  dateLine: text,
  byLine: text,
  originalPublishedDateTime: text,
  publishedDateTime: text,
  richText: needed(text),
  canonicalUrl: text,
  canonicalUrlOverride: text,
  primaryTarget: recordOf({ site: recordOf({ siteSlug: text, timezone: text }), sections }),
  images: or(listOf(remoteImage), []),
  videos: or(listOf(remoteVideo), []),
  tags: or(listOf(storyTag), []),
  heroImage: recordOf({ image: remoteImage }),
  teaserImage: recordOf({ image: remoteImage }),
  galleryAllowed: or(flag, false),
  readAloud: text,
  isReadAloudChecked: or(flag, false),
  biographyLinks: listOf(recordOf({ displayName: needed(text) })),
  syndication: recordOf({ targets: listOf(syndicationTarget) }),
  iabTags,
})
export type StoryDocument = Of<typeof storyDocument>
