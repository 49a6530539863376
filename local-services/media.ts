import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { text, type ServiceResponse } from './http'

const folder = join(__dirname, 'media')
const immutableCacheControl = 'public, max-age=31536000, immutable'

/** The station's video clips, each with one fragment of 12 seconds. Longer videos play several clips in turn. */
const clips = ['city', 'harbor', 'radar', 'stadium', 'mountains'] as const
type Clip = (typeof clips)[number]
const CLIP_SECONDS = 12
const LIVE_WINDOW = 5
const PLAYLIST = 'application/vnd.apple.mpegurl'

const files = new Map<string, Buffer>()
function fileOf(name: string): Buffer {
  if (!files.has(name)) files.set(name, readFileSync(join(folder, name)))
  return files.get(name)!
}

/** Length of the MP4 header in bytes. The first `moof` box starts the video data. */
function headerLength(film: Buffer): number {
  let at = 0
  while (film.toString('latin1', at + 4, at + 8) !== 'moof') at += film.readUInt32BE(at)
  return at
}

function segment(clip: Clip, seconds: number): string {
  const film = fileOf(`${clip}.mp4`)
  const header = headerLength(film)
  return [
    '#EXT-X-DISCONTINUITY',
    `#EXT-X-MAP:URI="${clip}.mp4",BYTERANGE="${header}@0"`,
    `#EXTINF:${seconds.toFixed(3)},`,
    `#EXT-X-BYTERANGE:${film.length - header}@${header}`,
    `${clip}.mp4`,
  ].join('\n')
}

const playlist = (lines: string[]): ServiceResponse =>
  text(
    ['#EXTM3U', '#EXT-X-VERSION:7', `#EXT-X-TARGETDURATION:${CLIP_SECONDS}`, ...lines, ''].join('\n'),
    PLAYLIST,
  )

/** Playlist of the live broadcast, which repeats the clips forever. Contains the last minute. */
function livePlaylist(): ServiceResponse {
  const now = Math.floor(Date.now() / 1000 / CLIP_SECONDS)
  const first = now - LIVE_WINDOW
  return playlist([
    `#EXT-X-MEDIA-SEQUENCE:${first}`,
    `#EXT-X-DISCONTINUITY-SEQUENCE:${first}`,
    ...Array.from({ length: LIVE_WINDOW }, (_, nth) =>
      segment(clips[(first + nth) % clips.length]!, CLIP_SECONDS),
    ),
  ])
}

function videoPlaylist(first: Clip, seconds: number): ServiceResponse {
  const start = clips.indexOf(first)
  const count = Math.max(1, Math.round(seconds / CLIP_SECONDS))
  return playlist([
    '#EXT-X-PLAYLIST-TYPE:VOD',
    '#EXT-X-MEDIA-SEQUENCE:0',
    ...Array.from({ length: count }, (_, nth) => segment(clips[(start + nth) % clips.length]!, CLIP_SECONDS)),
    '#EXT-X-ENDLIST',
  ])
}

const subtitles: Record<string, { language: string; text: string }> = {
  en: { language: 'English', text: 'The harbor opens at six.' },
  es: { language: 'Español', text: 'El puerto abre a las seis.' },
}

const videoWithSubtitles = (film: string): ServiceResponse => {
  const tracks = Object.entries(subtitles).map(
    ([code, { language }]) =>
      `#EXT-X-MEDIA:TYPE=SUBTITLES,GROUP-ID="all",NAME="${language}",LANGUAGE="${code}",URI="subtitles-${code}.m3u8"`,
  )
  const stream = ['#EXT-X-STREAM-INF:BANDWIDTH=400000,RESOLUTION=640x360,SUBTITLES="all"', `${film}.m3u8`]
  return text(['#EXTM3U', ...tracks, ...stream, ''].join('\n'), PLAYLIST)
}

/** Subtitles for the first clip of a video. To stay in sync, they need the same discontinuity tag as the clip. */
const subtitlePlaylist = (code: string): ServiceResponse =>
  playlist([
    '#EXT-X-PLAYLIST-TYPE:VOD',
    '#EXT-X-DISCONTINUITY',
    `#EXTINF:${CLIP_SECONDS},`,
    `${code}.vtt`,
    '#EXT-X-ENDLIST',
  ])

const clipOf = (name: string): Clip => {
  if (/soccer|football|hockey|ball|stadium/.test(name)) return 'stadium'
  if (/harbor|ferry|orca|beach|lighthouse|storm/.test(name)) return 'harbor'
  if (/mountains|forest|farm|wind|sunset|space/.test(name)) return 'mountains'
  return /radar|rain|weather/.test(name) ? 'radar' : 'city'
}

/**
 * Serves videos, subtitles and narrations for any path. "…/live.m3u8" is the live broadcast. "…/harbor-217.m3u8" lasts
 * about 217 seconds and starts with the clip "harbor". "…/subtitled-harbor-217.m3u8" also has subtitles.
 */
export function mediaOf(path: string): ServiceResponse | undefined {
  const [, name = '', kind] = /([^/]+)\.(m3u8|mp4|mp3|vtt)$/.exec(path) ?? []
  if (kind === 'vtt') return text(`WEBVTT\n\n00:00.000 --> 00:12.000\n${subtitles[name]?.text}\n`, 'text/vtt')
  if (kind === 'm3u8') {
    if (name.startsWith('subtitles-')) return subtitlePlaylist(name.replace('subtitles-', ''))
    if (name.startsWith('subtitled-')) return videoWithSubtitles(name.replace('subtitled-', ''))
    return name === 'live' ? livePlaylist() : videoPlaylist(clipOf(name), Number(name.split('-').pop()) || 12)
  }
  if (kind === 'mp4') {
    const film = /short/.test(name) ? 'short' : name === 'ad' ? 'ad' : clipOf(name)
    return {
      headers: { 'content-type': 'video/mp4', 'cache-control': immutableCacheControl },
      body: fileOf(`${film}.mp4`),
    }
  }
  if (kind === 'mp3') return { headers: { 'content-type': 'audio/mpeg' }, body: fileOf('narration.mp3') }
  return undefined
}
