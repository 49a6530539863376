import { useSyncExternalStore } from 'react'
import { appState } from '@/platform/appState'

const MINUTE_MS = 60_000

/** Callbacks of the mounted cards. Each checks whether the card's text has changed. */
const checks = new Set<() => void>()
const checkAll = () => checks.forEach((check) => check())
let stop = () => {}

function start() {
  const timer = setInterval(checkAll, MINUTE_MS)
  const stopListening = appState.onChange(checkAll)
  stop = () => {
    clearInterval(timer)
    stopListening()
  }
}

function listen(check: () => void) {
  if (checks.size === 0) start()
  checks.add(check)
  return () => {
    checks.delete(check)
    if (checks.size === 0) stop()
  }
}

/**
 * Returns a story's age, and updates it every minute. Also updates it when the reader returns to the app, because an
 * age such as "5m" may be hours old. Rerenders only the cards whose text has changed.
 */
export const useFreshAge = <Age extends string | undefined>(getAge: () => Age) =>
  useSyncExternalStore(listen, getAge)
