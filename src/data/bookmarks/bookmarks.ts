import { randomUUID } from '@/platform/crypto'
import type { Story } from '../story'
import { COLUMNS, type Bookmark } from './Bookmark'
import { getDatabase } from './database'

const FIELDS = Object.entries(COLUMNS)
const changed = new Set<() => void>()

/** Calls `listener` after each change of the saved stories; the result removes it. */
export function onBookmarksChange(listener: () => void) {
  changed.add(listener)
  return () => {
    changed.delete(listener)
  }
}

const tell = () => changed.forEach((listener) => listener())

/** Saves the story unless it is saved already, whoever did that. */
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
  const database = await getDatabase()
  // One statement, so that two presses at once cannot both find the story missing.
  await database.runAsync(
    `INSERT INTO bookmarks (id, ${FIELDS.map(([, column]) => column).join(', ')})
     SELECT ?, ${FIELDS.map(() => '?').join(', ')}
     WHERE NOT EXISTS (SELECT 1 FROM bookmarks WHERE story_id = ? AND is_deleted = 0)`,
    [randomUUID(), ...FIELDS.map(([field]) => bookmark[field as keyof Bookmark]), story.uuid],
  )
  tell()
}

/** Marks every bookmark of the story as deleted; no row is erased. */
export async function deleteBookmark(storyId: string): Promise<void> {
  const database = await getDatabase()
  await database.runAsync('UPDATE bookmarks SET is_deleted = 1 WHERE story_id = ? AND is_deleted = 0', [
    storyId,
  ])
  tell()
}

export async function getAllBookmarks(): Promise<Bookmark[]> {
  const database = await getDatabase()
  const columns = FIELDS.map(([field, column]) => `${column} AS ${field}`).join(', ')
  return database.getAllAsync<Bookmark>(`SELECT ${columns} FROM bookmarks WHERE is_deleted = 0`)
}
