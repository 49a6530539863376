import { json, type Service } from './http'
import { demoFlags } from './flags'

const LONGEST_POLL_MS = 25_000

/** Serves flags, and tells waiting clients at once when one has changed. */
export function createFlagService() {
  let flags = { ...demoFlags }
  let version = 1
  const waiting = new Set<() => void>()
  const current = () => json({ version, flags })

  const replace = (next: Record<string, unknown>) => {
    flags = next
    version += 1
    waiting.forEach((wake) => wake())
  }

  /** Resolves when the flags change, or after the longest poll. */
  const nextChange = () =>
    new Promise<void>((resolve) => {
      const wake = () => {
        clearTimeout(timer)
        waiting.delete(wake)
        resolve()
      }
      const timer = setTimeout(wake, LONGEST_POLL_MS)
      waiting.add(wake)
    })

  const service: Service = async ({ path, query }) => {
    if (path === '/evaluate') return current()
    if (path === '/changes') {
      if (Number(query.get('since')) === version) await nextChange()
      return current()
    }
    return undefined
  }

  return {
    service,
    current,
    /** Lays `changes` over the served flags; null takes a flag away. */
    merge(changes: Record<string, unknown>) {
      replace(
        Object.fromEntries(Object.entries({ ...flags, ...changes }).filter(([, value]) => value !== null)),
      )
    },
    reset: () => replace({ ...demoFlags }),
    close: () => waiting.forEach((wake) => wake()),
  }
}
