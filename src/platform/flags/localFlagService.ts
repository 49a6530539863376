import { createEvent } from '@/lib/createEvent'
import { inTime } from '@/lib/inTime'
import { wait } from '@/lib/wait'
import { hosts } from '@stations/hosts'
import type { FlagContext, FlagService } from './types'

type Answer = { version: number; flags: Record<string, unknown> }

const IDENTIFY_LIMIT_MS = 5000
/** For an answer that the service has at hand. */
const ANSWER_LIMIT_MS = 15_000
const POLL_PAUSE_MS = 250
const LONGEST_PAUSE_MS = 60_000

async function ask(path: string, init?: RequestInit): Promise<Answer> {
  const response = await fetch(`${hosts.flags}${path}`, init)
  if (!response.ok) throw new Error(`The flag service answered ${response.status}`)
  const answer = await response.json()
  if (!answer?.flags || typeof answer.flags !== 'object') throw new Error('The flag service sent no flags')
  return answer
}

/** Asks what stands in for the flag service; `track` takes what would be counted. */
export function createLocalFlagService(track: FlagService['track']): FlagService {
  let flags: Answer['flags'] = {}
  const changed = createEvent()

  function take(answer: Answer) {
    flags = answer.flags
    changed.tell()
    return answer.version
  }

  /** Each request waits at the service until a flag changes. */
  async function followChanges(since: number) {
    let version = since
    let pause = POLL_PAUSE_MS
    for (;;) {
      await wait(pause)
      try {
        const answer = ask(`/changes?since=${version}`)
        // Whoever has no flags yet is answered at once.
        version = take(await (version === 0 ? inTime(answer, ANSWER_LIMIT_MS) : answer))
        pause = POLL_PAUSE_MS
      } catch {
        pause = Math.min(pause * 2, LONGEST_PAUSE_MS)
      }
    }
  }

  async function evaluate(context: FlagContext) {
    let version = 0
    try {
      const answer = ask('/evaluate', { method: 'POST', body: JSON.stringify(context) })
      version = take(await inTime(answer, ANSWER_LIMIT_MS))
    } finally {
      // After a start without a network, the flags come with the network.
      void followChanges(version)
    }
  }

  function variation<T>(key: string, defaultValue: T): T {
    const served = flags[key]
    return typeof served === typeof defaultValue ? (served as T) : defaultValue
  }

  return {
    async identify(context) {
      // An answer that comes after the limit still counts.
      await inTime(evaluate(context), IDENTIFY_LIMIT_MS)
    },
    stringVariation: variation,
    numberVariation: variation,
    boolVariation: variation,
    jsonVariation: (key, defaultValue) => (key in flags ? flags[key] : defaultValue),
    track,
    onChange: changed.listen,
    allFlags: () => flags,
  }
}
