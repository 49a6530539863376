import { createEvent } from '@/lib/createEvent'
import { withTimeout } from '@/lib/withTimeout'
import { wait } from '@/lib/wait'
import { hosts } from '@stations/hosts'
import type { FlagContext, FlagService } from './types'

type Answer = { version: number; flags: Record<string, unknown> }

const IDENTIFY_LIMIT_MS = 5000
/** Time limit for responses that the service sends immediately. Long polling has no time limit. */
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

/**
 * Client for the local replacement of the flag service. `track` receives the events that the real service would count.
 */
export function createLocalFlagService(track: FlagService['track']): FlagService {
  let flags: Answer['flags'] = {}
  const changed = createEvent()

  function take(answer: Answer) {
    flags = answer.flags
    changed.emit()
    return answer.version
  }

  /** Long polling: the service doesn't respond to a request until a flag changes. */
  async function followChanges(since: number) {
    let version = since
    let pause = POLL_PAUSE_MS
    for (;;) {
      await wait(pause)
      try {
        const answer = ask(`/changes?since=${version}`)
        // Version 0 means that no flags have loaded yet. The service then responds immediately, so limit the wait.
        version = take(await (version === 0 ? withTimeout(answer, ANSWER_LIMIT_MS) : answer))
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
      version = take(await withTimeout(answer, ANSWER_LIMIT_MS))
    } finally {
      // Do this even after a failure: if the app started without a network, the flags load once the network is back.
      void followChanges(version)
    }
  }

  function variation<T>(key: string, defaultValue: T): T {
    const served = flags[key]
    return typeof served === typeof defaultValue ? (served as T) : defaultValue
  }

  return {
    async identify(context) {
      // A response after the time limit still updates the flags.
      await withTimeout(evaluate(context), IDENTIFY_LIMIT_MS)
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
