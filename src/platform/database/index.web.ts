import { openDatabaseAsync } from 'expo-sqlite'
import { toError } from '@/lib/errors'
import { withTimeout } from '@/lib/withTimeout'
import type { Database, OpenDatabase } from './types'

export type { Database } from './types'

type Statement = { id: string; file: string; operation: keyof Database; parameters: unknown[] }
type DatabaseResponse = { id: string; result?: unknown; failure?: string }

const CHANNEL = 'database'

/** Message from the tab that has just acquired the database files. */
const READY = 'ready'

/**
 * Limits waits that could otherwise last forever: the browser reports no error if SQLite's script doesn't load, or if
 * the tab that holds the files is frozen.
 */
const MAX_WAIT_MS = 20_000

/**
 * Finds out why a statement failed. SQLite's package for browsers doesn't report the reason, so this function checks
 * whether the file is damaged.
 */
async function reasonOf(error: unknown, database: Database): Promise<unknown> {
  const [found] = await database.getAllAsync<{ quick_check: string }>('PRAGMA quick_check(1)')
  return found?.quick_check === 'ok' ? error : new Error('database disk image is malformed')
}

/**
 * The browser gives a single tab access to the database files. That tab also runs the statements of all other tabs.
 * When it is closed, the next tab takes over.
 */
export const openDatabase: OpenDatabase = async (name) => {
  const pages = new BroadcastChannel(CHANNEL)
  const pending = new Map<string, { statement: Statement; settle: (response: DatabaseResponse) => void }>()
  const files: Record<string, Database> = {}
  let holdsFiles = false
  let isInLine = false

  const open = async (file: string) => (files[file] ??= await openDatabaseAsync(file))

  async function run({ id, file, operation, parameters }: Statement): Promise<DatabaseResponse> {
    try {
      const database = await open(file)
      const execute = database[operation].bind(database) as (...all: unknown[]) => Promise<unknown>
      const result = await execute(...parameters).catch(async (error) => {
        throw await reasonOf(error, database).catch(() => error)
      })
      // Callers only need the result of `getAllAsync`. Results of other operations can't be sent to another tab.
      return { id, result: operation === 'getAllAsync' ? result : undefined }
    } catch (error) {
      return { id, failure: toError(error).message }
    }
  }

  const settle = (response: DatabaseResponse) => pending.get(response.id)?.settle(response)
  const send = (statement: Statement) =>
    holdsFiles ? void run(statement).then(settle) : pages.postMessage(statement)
  const sendAll = () => pending.forEach(({ statement }) => send(statement))

  pages.onmessage = ({ data }: MessageEvent<Statement | DatabaseResponse | typeof READY>) => {
    if (data === READY) sendAll()
    else if (!('operation' in data)) settle(data)
    else if (holdsFiles) void run(data).then((response) => pages.postMessage(response))
  }

  async function holdFiles() {
    await withTimeout(open(name), MAX_WAIT_MS)
    holdsFiles = true
    pages.postMessage(READY)
    sendAll()
    await new Promise(() => {})
  }

  function standInLine() {
    if (isInLine) return
    isInLine = true
    navigator.locks.request(CHANNEL, holdFiles).catch((error) => {
      isInLine = false
      const failure = toError(error).message
      pending.forEach((_, id) => settle({ id, failure }))
    })
  }

  const sendStatement =
    (operation: keyof Database) =>
    (...parameters: unknown[]) => {
      const statement = { id: crypto.randomUUID(), file: name, operation, parameters }
      const response = new Promise<never>((resolve, reject) => {
        pending.set(statement.id, {
          statement,
          settle({ result, failure }) {
            if (failure === undefined) resolve(result as never)
            else reject(new Error(failure))
          },
        })
      })
      send(statement)
      standInLine()
      return withTimeout(response, MAX_WAIT_MS).finally(() => pending.delete(statement.id))
    }

  return {
    execAsync: sendStatement('execAsync'),
    getAllAsync: sendStatement('getAllAsync'),
    runAsync: sendStatement('runAsync'),
  }
}
