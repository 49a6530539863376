/** A saved story, as it was when the reader saved it. Times are in milliseconds since the epoch. */
export type Bookmark = {
  storyId: string
  headline: string
  /** Paths of the story's image at the image service. Empty when the story had no image. */
  heroImageSmall: string
  heroImageLarge: string
  publishedDateTime: number
  url: string
  /** Id of the reader who saved the story. Empty when nobody was signed in. */
  userId: string
  createdAt: number
  updatedAt: number
  version: number
  versionAt: number
}

export const COLUMNS = {
  storyId: 'story_id',
  headline: 'headline',
  heroImageSmall: 'hero_image_small',
  heroImageLarge: 'hero_image_large',
  publishedDateTime: 'published_date_time',
  url: 'url',
  userId: 'user_id',
  createdAt: 'created_at',
  updatedAt: 'updated_at',
  version: 'version',
  versionAt: 'version_at',
} as const satisfies Record<keyof Bookmark, string>
