import { json, type Service } from './http'
import { demoFlags } from './flags'

const MAX_POLL_MS = 25_000

/** Serves feature flags. Clients that wait for a change get the new flags at once. */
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

  /** Resolves when the flags change, or at the latest after `MAX_POLL_MS`. */
  const nextChange = () =>
    new Promise<void>((resolve) => {
      const wake = () => {
        clearTimeout(timer)
        waiting.delete(wake)
        resolve()
      }
      const timer = setTimeout(wake, MAX_POLL_MS)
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
    /** Merges `changes` into the served flags. Null removes a flag. */
    merge(changes: Record<string, unknown>) {
      replace(
        Object.fromEntries(Object.entries({ ...flags, ...changes }).filter(([, value]) => value !== null)),
      )
    },
    reset: () => replace({ ...demoFlags }),
    close: () => waiting.forEach((wake) => wake()),
  }
}
