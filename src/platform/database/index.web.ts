import { openDatabaseAsync } from 'expo-sqlite'
import { toError } from '@/lib/errors'
import { withTimeout } from '@/lib/withTimeout'
import type { Database, OpenDatabase } from './types'

export type { Database } from './types'

type Statement = { id: string; file: string; operation: keyof Database; parameters: unknown[] }
type Answer = { id: string; result?: unknown; failure?: string }

const CHANNEL = 'database'

/** Message from the tab that has just acquired the database files. */
const READY = 'ready'

/**
 * Limits waits that could otherwise last forever: the browser reports no error if SQLite's script doesn't load, or if
 * the tab that holds the files is frozen.
 */
const LONGEST_WAIT_MS = 20_000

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
  const unanswered = new Map<string, { statement: Statement; settle: (answer: Answer) => void }>()
  const files: Record<string, Database> = {}
  let holdsFiles = false
  let isInLine = false

  const open = async (file: string) => (files[file] ??= await openDatabaseAsync(file))

  async function run({ id, file, operation, parameters }: Statement): Promise<Answer> {
    try {
      const database = await open(file)
      const execute = database[operation].bind(database) as (...all: unknown[]) => Promise<unknown>
      const result = await execute(...parameters).catch(async (error) => {
        throw await reasonOf(error, database).catch(() => error)
      })
      // Only `getAllAsync` has a result that callers need. The other results can't be sent to another tab.
      return { id, result: operation === 'getAllAsync' ? result : undefined }
    } catch (error) {
      return { id, failure: toError(error).message }
    }
  }

  const settle = (answer: Answer) => unanswered.get(answer.id)?.settle(answer)
  const send = (statement: Statement) =>
    holdsFiles ? void run(statement).then(settle) : pages.postMessage(statement)
  const sendAll = () => unanswered.forEach(({ statement }) => send(statement))

  pages.onmessage = ({ data }: MessageEvent<Statement | Answer | typeof READY>) => {
    if (data === READY) sendAll()
    else if (!('operation' in data)) settle(data)
    else if (holdsFiles) void run(data).then((answer) => pages.postMessage(answer))
  }

  async function holdFiles() {
    await withTimeout(open(name), LONGEST_WAIT_MS)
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
      unanswered.forEach((_, id) => settle({ id, failure }))
    })
  }

  const ask =
    (operation: keyof Database) =>
    (...parameters: unknown[]) => {
      const statement = { id: crypto.randomUUID(), file: name, operation, parameters }
      const answer = new Promise<never>((resolve, reject) => {
        unanswered.set(statement.id, {
          statement,
          settle({ result, failure }) {
            if (failure === undefined) resolve(result as never)
            else reject(new Error(failure))
          },
        })
      })
      send(statement)
      standInLine()
      return withTimeout(answer, LONGEST_WAIT_MS).finally(() => unanswered.delete(statement.id))
    }

  return { execAsync: ask('execAsync'), getAllAsync: ask('getAllAsync'), runAsync: ask('runAsync') }
}
