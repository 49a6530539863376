import { useEffect, useRef, useState } from 'react'

const INTERVAL_MS = 500
const SHORTEST_TEXT = 3

type PlaceSearch = {
  searchCity: (text: string) => void
  searchZipCode: (zipCode: string) => void
  clear: () => void
}

/** Searches while the reader types: at once, then each half-second at most, for the latest text. */
export function usePlaceSearch({ searchCity, searchZipCode, clear }: PlaceSearch) {
  const [isSearching, setIsSearching] = useState(false)
  const lastSentAt = useRef(-INTERVAL_MS)
  const delayed = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(delayed.current), [])

  const search = (text: string) => {
    const isCity = !/^\d/.test(text)
    if (!isCity && !/^\d{5}$/.test(text)) return clear()
    lastSentAt.current = performance.now()
    if (isCity) searchCity(text)
    else searchZipCode(text)
  }

  const changeText = (text: string) => {
    clearTimeout(delayed.current)
    setIsSearching(text.length >= SHORTEST_TEXT)
    if (text.length < SHORTEST_TEXT) return clear()
    const wait = lastSentAt.current + INTERVAL_MS - performance.now()
    if (wait > 0) delayed.current = setTimeout(search, wait, text)
    else search(text)
  }

  return { isSearching, changeText }
}
