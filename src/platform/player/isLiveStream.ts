import { networkAddress, secureAddress } from '../networkAddress'

/**
 * Whether a stream goes on without an end. The phone's view takes the stretch of a live stream that can still be
 * sought for its duration; only the playlist tells it from a film.
 */
export async function isLiveStream(url: string): Promise<boolean> {
  const playlist = await readText(url)
  const [, variant] = /^#EXT-X-STREAM-INF.*\s+([^#\s]+)/m.exec(playlist) ?? []
  const media = variant ? await readText(new URL(variant, secureAddress(url)).href) : playlist
  return media.startsWith('#EXTM3U') && !media.includes('#EXT-X-ENDLIST')
}

/** One lost answer does not make a film of a broadcast, which would then be sent back to where it began. */
const readText = (url: string) => askForText(url).catch(() => askForText(url))

async function askForText(url: string): Promise<string> {
  const answer = await fetch(networkAddress(url))
  if (!answer.ok) throw new Error(`The server answered ${answer.status}`)
  return answer.text()
}
