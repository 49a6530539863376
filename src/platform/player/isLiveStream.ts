import { toNetworkUrl, toHttps } from '../networkUrl'

/**
 * Whether a stream is live. The native view reports a duration for live streams, too: the length of their seekable
 * part. So only the playlist shows whether a stream is live or recorded.
 */
export async function isLiveStream(url: string): Promise<boolean> {
  const playlist = await readText(url)
  const [, variant] = /^#EXT-X-STREAM-INF.*\s+([^#\s]+)/m.exec(playlist) ?? []
  const media = variant ? await readText(new URL(variant, toHttps(url)).href) : playlist
  return media.startsWith('#EXTM3U') && !media.includes('#EXT-X-ENDLIST')
}

/** Retries once, because a live stream would count as a recording if its playlist can't be loaded. */
const readText = (url: string) => fetchText(url).catch(() => fetchText(url))

async function fetchText(url: string): Promise<string> {
  const response = await fetch(toNetworkUrl(url))
  if (!response.ok) throw new Error(`The server answered ${response.status}`)
  return response.text()
}
