const twoDigits = (value: number) => String(value).padStart(2, '0')

/** Formats the length of a video in seconds as "3:37" or "1:10:09". Empty when the length is unknown. */
export function formatDuration(length: number | null | undefined): string {
  if (!length) return ''
  const seconds = twoDigits(Math.floor(length) % 60)
  const minutes = Math.floor(length / 60) % 60
  const hours = Math.floor(length / 3600)
  return hours > 0 ? `${hours}:${twoDigits(minutes)}:${seconds}` : `${minutes}:${seconds}`
}

const UNITS = [
  ['days', 86400],
  ['hours', 3600],
  ['minutes', 60],
  ['seconds', 1],
] as const

/** Formats the time since a timestamp in the largest whole unit: "5h", or "5 hours ago" when `long`. */
export function formatTimeSince(time: number | null | undefined, long = false): string {
  if (!time) return ''
  const age = Math.floor((Date.now() - time) / 1000)
  const unit = UNITS.find(([, seconds]) => age >= seconds)
  if (!unit) return ''
  const [name, seconds] = unit
  const count = Math.floor(age / seconds)
  return long ? `${count} ${name} ago` : `${count}${name[0]}`
}
