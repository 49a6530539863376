import { useEffect, useState } from 'react'
import { LayoutAnimation } from 'react-native'
import { appState } from '@/platform/appState'

/** Timestamps from this value on are in milliseconds. In seconds, they would be thousands of years in the future. */
const MIN_MILLISECONDS_TIMESTAMP = 1e11

/**
 * Parses a timestamp in seconds or milliseconds. Returns milliseconds, or NaN when the attribute is missing or invalid.
 */
export function parseTimestamp(text = ''): number {
  const time = Number.parseInt(text, 10)
  return Math.abs(time) < MIN_MILLISECONDS_TIMESTAMP ? time * 1000 : time
}

/** Formats a timestamp as "SAT 6:05 PM", in the device's time zone. */
export function formatStart(time: number): string {
  const date = new Date(time)
  const weekday = date.toLocaleDateString('en-US', { weekday: 'short' }).toUpperCase()
  const minutes = String(date.getMinutes()).padStart(2, '0')
  return `${weekday} ${date.getHours() % 12 || 12}:${minutes} ${date.getHours() < 12 ? 'AM' : 'PM'}`
}

type BroadcastState = 'upcoming' | 'live' | 'expired'

/** Returns undefined if a timestamp is missing (NaN) and the other one is not enough to know the state. */
export function getBroadcastState(startTime: number, endTime: number, now: number) {
  if (endTime < now) return 'expired'
  if (startTime > now) return 'upcoming'
  return startTime < now && endTime > now ? 'live' : undefined
}

/** Maximum delay of `setTimeout`. A longer delay would end at once. */
const MAX_TIMEOUT_MS = 2 ** 31 - 1

/** Returns the state of a broadcast, and updates it when the broadcast starts or ends. */
export function useBroadcastState(startTime: number, endTime: number): BroadcastState | undefined {
  const [now, setNow] = useState(Date.now)
  // If the device sleeps, the timer below is late. So also check the time when the app returns to the foreground.
  useEffect(() => appState.onChange(() => setNow(Date.now())), [])
  useEffect(() => {
    const next = Math.min(...[startTime, endTime].filter((time) => time >= now))
    if (next === Infinity) return
    const timer = setTimeout(
      () => {
        LayoutAnimation.configureNext(LayoutAnimation.Presets.spring)
        setNow(Date.now())
      },
      Math.min(next - Date.now() + 1, MAX_TIMEOUT_MS),
    )
    return () => clearTimeout(timer)
  }, [startTime, endTime, now])
  return getBroadcastState(startTime, endTime, now)
}
