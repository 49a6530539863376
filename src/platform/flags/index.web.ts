import { wait } from '@/lib/wait'
import { hosts } from '@stations/hosts'
import { simulator } from '../simulator'
import type { FlagContext, FlagService } from './types'

type Answer = { version: number; flags: Record<string, unknown> }

const IDENTIFY_LIMIT_MS = 5000
const POLL_PAUSE_MS = 250
const LONGEST_PAUSE_MS = 60_000

async function ask(path: string, init?: RequestInit): Promise<Answer> {
  const response = await fetch(`${hosts.flags}${path}`, init)
  if (!response.ok) throw new Error(`The flag service answered ${response.status}`)
  return response.json()
}

export function createFlagService(_mobileKey: string): FlagService {
  let flags: Answer['flags'] = {}
  const listeners = new Set<() => void>()

  function take(answer: Answer) {
    flags = answer.flags
    listeners.forEach((listener) => listener())
    return answer.version
  }

  /** Each request waits at the service until a flag changes. */
  async function followChanges(since: number) {
    let version = since
    let pause = POLL_PAUSE_MS
    for (;;) {
      await wait(pause)
      try {
        version = take(await ask(`/changes?since=${version}`))
        pause = POLL_PAUSE_MS
      } catch {
        pause = Math.min(pause * 2, LONGEST_PAUSE_MS)
      }
    }
  }

  async function evaluate(context: FlagContext) {
    let version = 0
    try {
      version = take(await ask('/evaluate', { method: 'POST', body: JSON.stringify(context) }))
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
      let timer: ReturnType<typeof setTimeout> | undefined
      const limit = new Promise<never>((_, reject) => {
        timer = setTimeout(() => reject(new Error('The flag service does not answer')), IDENTIFY_LIMIT_MS)
      })
      // An answer that comes after the limit still counts.
      await Promise.race([evaluate(context), limit]).finally(() => clearTimeout(timer))
    },
    stringVariation: variation,
    numberVariation: variation,
    boolVariation: variation,
    jsonVariation: (key, defaultValue) => (key in flags ? flags[key] : defaultValue),
    track: (name, data, metricValue) => simulator.record('flagEvents', { name, data, metricValue }),
    onChange(listener) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
    allFlags: () => flags,
  }
}
