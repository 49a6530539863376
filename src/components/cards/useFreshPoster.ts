import { useEffect, useState } from 'react'
import { hosts } from '@stations/hosts'
import { addTimestamp } from '@/lib/addTimestamp'

const LIVE_THUMBNAILS = `${hosts.content}/live-thumbnails/`
const MINUTE_MS = 60_000

/** The timestamp changes once a minute, so a card that scrolls back into view can use its cached image. */
const addMinuteTimestamp = (imageUri: string) =>
  imageUri && addTimestamp(imageUri, Math.floor(Date.now() / MINUTE_MS) * MINUTE_MS)

/**
 * Adds a timestamp to a poster's URL, so that the cache doesn't return an outdated image. The poster of a live stream
 * is reloaded every minute.
 */
export function useFreshPoster(imageUri: string): string {
  const [marked, setMarked] = useState(() => ({ imageUri, poster: addMinuteTimestamp(imageUri) }))
  if (marked.imageUri !== imageUri) setMarked({ imageUri, poster: addMinuteTimestamp(imageUri) })

  useEffect(() => {
    if (!imageUri.startsWith(LIVE_THUMBNAILS)) return
    const timer = setInterval(() => setMarked({ imageUri, poster: addMinuteTimestamp(imageUri) }), MINUTE_MS)
    return () => clearInterval(timer)
  }, [imageUri])
  return marked.poster
}
