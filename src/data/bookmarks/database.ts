import { openDatabase, type Database } from '@/platform/database'

/** The columns that end in "_server" are kept for a service that saved stories may be sent to. */
const SCHEMA = `
  CREATE TABLE IF NOT EXISTS bookmarks (
    id TEXT PRIMARY KEY NOT NULL,
    story_id TEXT NOT NULL,
    headline TEXT NOT NULL,
    hero_image_small TEXT NOT NULL,
    hero_image_large TEXT NOT NULL,
    published_date_time INTEGER NOT NULL,
    url TEXT NOT NULL,
    user_id TEXT NOT NULL,
    created_at INTEGER NOT NULL,
    updated_at INTEGER NOT NULL,
    created_at_server INTEGER NOT NULL DEFAULT 0,
    updated_at_server INTEGER NOT NULL DEFAULT 0,
    deleted_at_server INTEGER,
    version INTEGER NOT NULL,
    version_at INTEGER NOT NULL,
    is_deleted INTEGER NOT NULL DEFAULT 0
  );
  PRAGMA user_version = 1;
`

let opened: Promise<Database> | undefined

async function open(): Promise<Database> {
  const database = await openDatabase('mobile')
  await database.execAsync(SCHEMA)
  return database
}

/** The database of this device, opened when it is first needed. After a failure the next call tries again. */
export function getDatabase(): Promise<Database> {
  opened ??= open().catch((error) => {
    opened = undefined
    throw error
  })
  return opened
}
