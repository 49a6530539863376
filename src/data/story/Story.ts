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

export type StoryTag = { uuid: string; name: string; dimension: unknown; weight: unknown }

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
  iabTags?: unknown
}

export type RemoteImage = {
  uuid: string
  title: string
  created: string
  caption?: string | null
  large16x9Url: string
  medium16x9Url?: string
  small1x1Url?: string
  originalUrl: string
  orderNumber: number
}

export type RemoteVideo = Omit<StoryVideo, 'description' | 'thumbUrl' | 'url'> & {
  alt: string
  thumbUrl?: string
  url?: string
}

export type SyndicationTarget = {
  site: { callLetters: string }
  sections: { navigationPath: string }[]
}

/** The content service's document of a story. */
export type StoryDocument = {
  uuid: string
  pageTitle?: string | null
  status?: string | null
  dateLine?: string | null
  byLine?: string | null
  originalPublishedDateTime?: string | null
  publishedDateTime?: string | null
  richText: string
  canonicalUrl?: string | null
  canonicalUrlOverride?: string | null
  primaryTarget: {
    site: { siteSlug?: string; timezone?: string }
    sections?: { navigationPath?: string }[]
  }
  images: RemoteImage[]
  videos: RemoteVideo[]
  tags: StoryTag[]
  heroImage?: { image?: RemoteImage } | null
  teaserImage?: { image?: RemoteImage } | null
  galleryAllowed: boolean
  readAloud?: string | null
  isReadAloudChecked: boolean
  biographyLinks?: { displayName: string }[] | null
  syndication?: { targets?: SyndicationTarget[] } | null
  iabTags?: unknown
}
