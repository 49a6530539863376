import { createEvent } from '@/lib/createEvent'
import { randomUUID } from '@/platform/crypto'
import type { Story } from '../story'
import { COLUMNS, type Bookmark } from './Bookmark'
import { withDatabase } from './database'

const FIELDS = Object.entries(COLUMNS)
const change = createEvent()
export const onBookmarksChange = change.listen

/** Saves the story unless any reader of this device has already saved it. */
export async function saveBookmark({ story, userId }: { story: Story; userId: string }): Promise<void> {
  const now = Date.now()
  const bookmark: Bookmark = {
    storyId: story.uuid,
    headline: story.title,
    heroImageSmall: story.heroImageSmall || '',
    heroImageLarge: story.heroImageLarge || '',
    publishedDateTime: new Date(story.publishedDateTime).getTime() || 0,
    url: story.url,
    userId,
    createdAt: now,
    updatedAt: now,
    version: 1,
    versionAt: now,
  }
  // A single statement, so that a double tap cannot save the story twice.
  await withDatabase((database) =>
    database.runAsync(
      `INSERT INTO bookmarks (id, ${FIELDS.map(([, column]) => column).join(', ')})
       SELECT ?, ${FIELDS.map(() => '?').join(', ')}
       WHERE NOT EXISTS (SELECT 1 FROM bookmarks WHERE story_id = ? AND is_deleted = 0)`,
      [randomUUID(), ...FIELDS.map(([field]) => bookmark[field as keyof Bookmark]), story.uuid],
    ),
  )
  change.emit()
}

/** Marks all bookmarks of the story as deleted. The rows stay in the table. */
export async function deleteBookmark(storyId: string): Promise<void> {
  await withDatabase((database) =>
    database.runAsync('UPDATE bookmarks SET is_deleted = 1 WHERE story_id = ? AND is_deleted = 0', [storyId]),
  )
  change.emit()
}

export async function getAllBookmarks(): Promise<Bookmark[]> {
  const columns = FIELDS.map(([field, column]) => `${column} AS ${field}`).join(', ')
  return withDatabase((database) =>
    database.getAllAsync<Bookmark>(`SELECT ${columns} FROM bookmarks WHERE is_deleted = 0`),
  )
}
