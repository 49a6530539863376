import { openDatabaseAsync } from 'expo-sqlite'
import { toError } from '@/lib/errors'
import { inTime } from '@/lib/inTime'
import type { Database, OpenDatabase } from './types'

export type { Database } from './types'

type Statement = { id: string; operation: keyof Database; parameters: unknown[] }
type Answer = { id: string; result?: unknown; failure?: string }

/** What the page says that has just got hold of the file. */
const READY = 'ready'

/** SQLite's own script may not load, and the page that holds the file may be frozen: neither says so. */
const LONGEST_WAIT_MS = 20_000

/**
 * The browser gives the file to one page alone. That page runs the statements of the others too, and once it is closed,
 * the next one takes its place.
 */
export const openDatabase: OpenDatabase = async (name) => {
  const channel = `database/${name}`
  const pages = new BroadcastChannel(channel)
  const unanswered = new Map<string, { statement: Statement; settle: (answer: Answer) => void }>()
  let file: Database | undefined
  let isInLine = false

  async function run(database: Database, { id, operation, parameters }: Statement): Promise<Answer> {
    const execute = database[operation].bind(database) as (...all: unknown[]) => Promise<unknown>
    return execute(...parameters).then(
      // Of the other operations nothing is needed, and what they give cannot be sent.
      (result) => ({ id, result: operation === 'getAllAsync' ? result : undefined }),
      (error) => ({ id, failure: toError(error).message }),
    )
  }

  const settle = (answer: Answer) => unanswered.get(answer.id)?.settle(answer)
  const send = (statement: Statement) =>
    file ? void run(file, statement).then(settle) : pages.postMessage(statement)
  const sendAll = () => unanswered.forEach(({ statement }) => send(statement))

  pages.onmessage = ({ data }: MessageEvent<Statement | Answer | typeof READY>) => {
    if (data === READY) sendAll()
    else if (!('operation' in data)) settle(data)
    else if (file) void run(file, data).then((answer) => pages.postMessage(answer))
  }

  async function holdFile() {
    file = await inTime(openDatabaseAsync(name), LONGEST_WAIT_MS)
    pages.postMessage(READY)
    sendAll()
    await new Promise(() => {})
  }

  function standInLine() {
    if (isInLine) return
    isInLine = true
    navigator.locks.request(channel, holdFile).catch((error) => {
      isInLine = false
      const failure = toError(error).message
      unanswered.forEach((_, id) => settle({ id, failure }))
    })
  }

  const ask =
    (operation: keyof Database) =>
    (...parameters: unknown[]) => {
      const statement = { id: crypto.randomUUID(), operation, parameters }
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
      return inTime(answer, LONGEST_WAIT_MS).finally(() => unanswered.delete(statement.id))
    }

  return { execAsync: ask('execAsync'), getAllAsync: ask('getAllAsync'), runAsync: ask('runAsync') }
}
