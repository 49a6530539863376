import { toError } from '@/lib/errors'
import { openDatabase, type Database } from '@/platform/database'
import { stored } from '../stored'

const VERSION = 1

/** Columns that end in "_server" are reserved for a service that may store saved stories in the future. */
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
  PRAGMA user_version = ${VERSION};
`

/** SQLite's messages for a file that it cannot read. */
const DAMAGED_FILE_MESSAGE = /malformed|not a database/

const opened = new Map<string, Promise<Database>>()

async function open(name: string): Promise<Database> {
  const database = await openDatabase(name)
  // Create the table only if necessary. On a full disk, `SCHEMA` fails, but saved stories can still be read.
  const [found] = await database.getAllAsync<{ user_version: number }>('PRAGMA user_version')
  if (found?.user_version !== VERSION) await database.execAsync(SCHEMA)
  return database
}

/** Opens the database when it is first needed. After a failure, the next call tries again. */
function getDatabase(file: number): Promise<Database> {
  const name = file === 0 ? 'mobile' : `mobile-${file}`
  const database =
    opened.get(name) ??
    open(name).catch((error) => {
      opened.delete(name)
      throw error
    })
  opened.set(name, database)
  return database
}

/**
 * Runs `work` with the device's database. If the database file is damaged, the app permanently switches to the next
 * file, such as `mobile-1`. The damaged file and the files that SQLite keeps beside it stay unchanged.
 */
export async function withDatabase<Result>(work: (database: Database) => Promise<Result>): Promise<Result> {
  const file = (await stored.BOOKMARKS_FILE.get()) ?? 0
  try {
    return await work(await getDatabase(file))
  } catch (error) {
    if (!DAMAGED_FILE_MESSAGE.test(toError(error).message)) throw error
    // If a concurrent call has already switched to the next file, use that file.
    const next = await stored.BOOKMARKS_FILE.update((latest) => Math.max(latest ?? 0, file + 1))
    return work(await getDatabase(next))
  }
}
