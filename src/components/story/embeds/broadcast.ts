import { useEffect, useState } from 'react'
import { LayoutAnimation } from 'react-native'
import { appState } from '@/platform/appState'

/** From this number on a time counts milliseconds: as seconds it would lie thousands of years ahead. */
const FIRST_MILLISECONDS = 1e11

/** The moment behind an attribute that counts from the epoch, in milliseconds; NaN when it is unreadable. */
export function readTime(text = ''): number {
  const time = Number.parseInt(text, 10)
  return Math.abs(time) < FIRST_MILLISECONDS ? time * 1000 : time
}

/** "SAT 6:05 PM", where the phone is. */
export function formatStart(time: number): string {
  const date = new Date(time)
  const weekday = date.toLocaleDateString('en-US', { weekday: 'short' }).toUpperCase()
  const minutes = String(date.getMinutes()).padStart(2, '0')
  return `${weekday} ${date.getHours() % 12 || 12}:${minutes} ${date.getHours() < 12 ? 'AM' : 'PM'}`
}

type BroadcastState = 'upcoming' | 'live' | 'expired'

/** Nothing can be said of a broadcast that has begun, or whose beginning is unknown, without a valid end. */
export function getBroadcastState(startTime: number, endTime: number, now: number) {
  if (endTime < now) return 'expired'
  if (startTime > now) return 'upcoming'
  return startTime < now && endTime > now ? 'live' : undefined
}

/** Longer waits end at once. */
const LONGEST_TIMER_MS = 2 ** 31 - 1

/** Follows the broadcast as it begins and ends. */
export function useBroadcastState(startTime: number, endTime: number): BroadcastState | undefined {
  const [now, setNow] = useState(Date.now)
  // A phone that sleeps holds the timer up.
  useEffect(() => appState.onChange(() => setNow(Date.now())), [])
  useEffect(() => {
    const next = Math.min(...[startTime, endTime].filter((time) => time >= now))
    if (next === Infinity) return
    const timer = setTimeout(
      () => {
        LayoutAnimation.configureNext(LayoutAnimation.Presets.spring)
        setNow(Date.now())
      },
      Math.min(next - Date.now() + 1, LONGEST_TIMER_MS),
    )
    return () => clearTimeout(timer)
  }, [startTime, endTime, now])
  return getBroadcastState(startTime, endTime, now)
}
