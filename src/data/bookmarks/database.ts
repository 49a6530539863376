import { toError } from '@/lib/errors'
import { openDatabase, type Database } from '@/platform/database'
import { stored } from '../stored'

const VERSION = 1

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
  PRAGMA user_version = ${VERSION};
`

/** What SQLite says of a file that it cannot read. */
const DAMAGE = /malformed|not a database/

const opened = new Map<string, Promise<Database>>()

async function open(name: string): Promise<Database> {
  const database = await openDatabase(name)
  // A full disk takes nothing new, but what lies there can be read.
  const [found] = await database.getAllAsync<{ user_version: number }>('PRAGMA user_version')
  if (found?.user_version !== VERSION) await database.execAsync(SCHEMA)
  return database
}

/** Opened when it is first needed. After a failure the next call tries again. */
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
 * Gives `work` the database of this device. A damaged file is left as it is, with all that SQLite keeps beside it, and
 * the next one takes its place for good.
 */
export async function inDatabase<Result>(work: (database: Database) => Promise<Result>): Promise<Result> {
  const file = (await stored.BOOKMARKS_FILE.get()) ?? 0
  try {
    return await work(await getDatabase(file))
  } catch (error) {
    if (!DAMAGE.test(toError(error).message)) throw error
    // Somebody else may have noticed it before.
    const next = await stored.BOOKMARKS_FILE.update((latest) => Math.max(latest ?? 0, file + 1))
    return work(await getDatabase(next))
  }
}
