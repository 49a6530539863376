/*
 * Turns each change of text into a search that starts now, later or not at all. `changeText`
 * cancels the waiting timer, then searches at once if the last request is at least 500 ms old, or
 * else schedules the text for the rest of the interval. `latest` holds the promise that may still
 * set the status, so outcomes of replaced searches are ignored.
 */
import { useEffect, useRef, useState } from 'react'
import { useAutoRetry } from '@/data/connection/useAutoRetry'

const INTERVAL_MS = 500
const MIN_TEXT_LENGTH = 3

type PlaceSearch = {
  searchCity: (text: string) => Promise<void>
  searchZipCode: (zipCode: string) => Promise<void>
  clear: () => void
}

/** Searches for places while the reader types, but at most every half second. */
export function usePlaceSearch({ searchCity, searchZipCode, clear }: PlaceSearch) {
  const [text, setText] = useState('')
  /** State of the search for the current text. A delayed search that has not started yet also counts as "running". */
  const [status, setStatus] = useState<'running' | 'answered' | 'failed'>()
  const latest = useRef<Promise<void>>(undefined)
  // Starts one interval before zero, so the first search never waits.
  const lastSentAt = useRef(-INTERVAL_MS)
  const delayed = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(delayed.current), [])

  const reset = () => {
    latest.current = undefined
    setStatus(undefined)
    clear()
  }

  const search = (text: string) => {
    const isCity = !/^\d/.test(text)
    if (!isCity && !/^\d{5}$/.test(text)) return reset()
    lastSentAt.current = performance.now()
    const attempt = isCity ? searchCity(text) : searchZipCode(text)
    latest.current = attempt
    setStatus('running')
    const end = (outcome: 'answered' | 'failed') => () => {
      if (latest.current === attempt) setStatus(outcome)
    }
    attempt.then(end('answered'), end('failed'))
  }

  useAutoRetry(status === 'failed', () => search(text))

  const changeText = (text: string) => {
    clearTimeout(delayed.current)
    setText(text)
    if (text.length < MIN_TEXT_LENGTH) return reset()
    // Sent at 1000 and typed at 1400 gives 1000 + 500 - 1400 = 100 ms.
    const wait = lastSentAt.current + INTERVAL_MS - performance.now()
    if (wait <= 0) return search(text)
    // Keeps the older request from ending 'running' while the new text waits.
    latest.current = undefined
    setStatus('running')
    delayed.current = setTimeout(search, wait, text)
  }

  return { isSearching: text.length >= MIN_TEXT_LENGTH, status, changeText }
}
