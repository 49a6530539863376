/** A story that the reader saved, as it was then. Times are in milliseconds. */
export type Bookmark = {
  storyId: string
  headline: string
  /** Picture addresses; empty when the story had none. */
  heroImageSmall: string
  heroImageLarge: string
  publishedDateTime: number
  url: string
  /** Who saved it; empty when nobody was signed in. */
  userId: string
  createdAt: number
  updatedAt: number
  version: number
  versionAt: number
}

/** The columns in which the table keeps a bookmark. */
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
