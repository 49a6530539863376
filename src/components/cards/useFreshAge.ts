import { useSyncExternalStore } from 'react'
import { appState } from '@/platform/appState'

const MINUTE_MS = 60_000

/** Each looks whether the text of its card has changed. */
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
 * Works a story's age out again each minute, and when the reader comes back to the app, where "5m" may have stood for
 * hours. Only a card whose text has changed is drawn anew.
 */
export const useFreshAge = <Age extends string | undefined>(getAge: () => Age) =>
  useSyncExternalStore(listen, getAge)
