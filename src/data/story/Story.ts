import { flag, listOf, needed, number, or, recordOf, text, words, type Of } from '@/lib/kinds'

export type StoryImage = {
  uuid: string
  title: string
  created: string
  description: string
  /** Files of the image service; empty when there is none. */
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

/** A topic without a name can neither be shown nor opened. */
const storyTag = recordOf({ uuid: or(text, ''), name: needed(words), dimension: text, weight: number })
export type StoryTag = Of<typeof storyTag>

/** The story's topics in the ad industry's taxonomy. */
const iabTags = recordOf({
  /** `segtax` names the taxonomy's edition. */
  version: recordOf({ segtax: number }),
  tags: listOf(recordOf({ id: needed(text) })),
})
export type IabTags = Of<typeof iabTags>

/** A story as the reader sees it. */
export type Story = {
  uuid: string
  title: string
  /** Only a "published" one is opened from a link. */
  status: string
  dateLine: string
  byLine: string
  timezone?: string
  /** The first publication. */
  publishedDateTime: string
  /** The latest publication. */
  updatedDateTime: string
  images: StoryImage[]
  /** One at most. */
  videos: StoryVideo[]
  audios: never[]
  hero?: StoryImage
  teaser?: StoryImage
  html: string
  url: string
  section: string
  keywords: string[]
  galleryAllowed: boolean
  /** The file id of the narration. */
  readAloud: string
  isReadAloudChecked: boolean
  tags: StoryTag[]
  biographyDisplayNames: string[]
  /** The paths under which this station's site lists the story of another one. */
  syndicatedSections: string[]
  heroImageSmall: string
  heroImageLarge: string
  /** For the ads in the body. */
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

/** The content service's document of a story. */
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
