import { createEvent } from '@/lib/createEvent'
import { withTimeout } from '@/lib/withTimeout'
import { wait } from '@/lib/wait'
import { hosts } from '@stations/hosts'
import type { FlagContext, FlagService } from './types'

type FlagUpdate = { version: number; flags: Record<string, unknown> }

const IDENTIFY_LIMIT_MS = 5000
/** Time limit for responses that the service sends immediately. Long polling has no time limit. */
const RESPONSE_TIMEOUT_MS = 15_000
const POLL_PAUSE_MS = 250
const MAX_PAUSE_MS = 60_000

async function fetchFlags(path: string, init?: RequestInit): Promise<FlagUpdate> {
  const response = await fetch(`${hosts.flags}${path}`, init)
  if (!response.ok) throw new Error(`The flag service answered ${response.status}`)
  const update = await response.json()
  if (!update?.flags || typeof update.flags !== 'object') throw new Error('The flag service sent no flags')
  return update
}

/**
 * Client for the local replacement of the flag service. `track` receives the events that the real service would count.
 */
export function createLocalFlagService(track: FlagService['track']): FlagService {
  let flags: FlagUpdate['flags'] = {}
  const changed = createEvent()

  function apply(update: FlagUpdate) {
    flags = update.flags
    changed.emit()
    return update.version
  }

  /** Long polling: the service responds to a request when a flag changes, or after a time limit of its own. */
  async function followChanges(since: number) {
    let version = since
    let pause = POLL_PAUSE_MS
    for (;;) {
      await wait(pause)
      try {
        const update = fetchFlags(`/changes?since=${version}`)
        // Version 0 means that no flags have loaded yet. Such a request doesn't wait for a change, so limit its time.
        version = apply(await (version === 0 ? withTimeout(update, RESPONSE_TIMEOUT_MS) : update))
        pause = POLL_PAUSE_MS
      } catch {
        pause = Math.min(pause * 2, MAX_PAUSE_MS)
      }
    }
  }

  async function evaluate(context: FlagContext) {
    let version = 0
    try {
      const update = fetchFlags('/evaluate', { method: 'POST', body: JSON.stringify(context) })
      version = apply(await withTimeout(update, RESPONSE_TIMEOUT_MS))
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
