/*
 * Builds the Watch response once, when the module is loaded. Three featured videos are written out
 * by hand, and the teasers are made from `clips` by `storyVideo`. All dates count back from the
 * single `now`, which keeps the videos in a fixed order relative to each other. Fields that are
 * mostly null come from `common`, and `filesOf` supplies the URLs of recorded clips.
 */
import { demo } from '@stations/demo'
import { hosts } from '@stations/hosts'
import { imagePath } from '../imagePath'
import { mockUuid } from '../mockUuid'
import { clips, type Clip } from './clips'

const MINUTE = 60_000
const PAGE_SIZE = 18
const { id, siteSlug } = demo.config.propertyConfig

/** Dates are relative to the start of the app, so that the newest video is new even in an old build. */
const now = Date.now()

const liveStream = `${hosts.content}/delivery/${siteSlug}/live.m3u8`
const liveStill = `${hosts.content}/live-thumbnails/${id}-city.jpg`

/** Folder in a clip's URL, by the producer of the clip. */
const folders: Record<Clip['origin'], (time: string) => string> = {
  // The Record type demands one entry for each origin, so a new origin in `clips` does not compile
  // until it has a folder here. Uploads ignore the time.
  station: (time) => `${id}/${time}/live-recording`,
  national: (time) => `national-desk/${time}`,
  upload: () => 'uploads',
}

/** URLs of a clip's playlist and thumbnail, which are in the same folder. */
function filesOf(origin: Clip['origin'], uuid: string, at: number, scene: string, duration: number) {
  const folder = `${hosts.content}/clips/${folders[origin](new Date(at).toISOString())}/${uuid}`
  // For the weathercast, with scene "radar" and duration 218.4, the files are "hls/radar-218.m3u8"
  // and "thumbnails/000024-radar.jpg".
  return {
    videoUrl: `${folder}/hls/${scene}-${Math.floor(duration)}.m3u8`,
    thumbUrl: `${folder}/thumbnails/000024-${scene}.jpg`,
  }
}

/**
 * Spread this first in a video: later properties win, so a spread at the end would set fields such
 * as `playbackUrl` back to null.
 */
const common = {
  callLetters: null,
  storyUuid: null,
  daiVideoUrl: null,
  streamStatus: null,
  liveStatus: null,
  playbackUrl: null,
  teaserImage: null,
  storyUrl: null,
  hasNexusEnabled: false,
}

/**
 * Spread into both the live video and its `nexus` object, so that the two cannot disagree.
 */
const liveState = { streamStatus: 'RUNNING', liveStatus: true }

const live = {
  ...common,
  ...liveState,
  uuid: '6f0c1d3e-52b7-5a94-8e1d-3c7a90b4f2d1',
  title: 'Live Stream',
  videoUrl: `${hosts.content}/channels/${siteSlug}/live.m3u8`,
  thumbUrl: liveStill,
  playbackUrl: liveStream,
  assetId: '',
  videoType: 1,
  analytics: { label: 'Live Event Broadcast' },
  duration: null,
  hasNexusEnabled: true,
  nexus: { ...liveState, thumbUrl: liveStill, url: liveStream, assetId: '' },
  createdDate: now,
  updatedDate: now,
}

/**
 * Kept in a constant because the uuid is needed twice, as a field and as the last folder in the
 * clip's URLs.
 */
const weathercastUuid = '3b9a7c50-1e64-4d28-9f03-d5c28e7b6a14'
const weathercast = {
  ...common,
  ...filesOf('station', weathercastUuid, now, 'radar', 218.4),
  uuid: weathercastUuid,
  title: `${id} Clip`,
  videoType: 2,
  analytics: { label: 'Weather' },
  duration: 218.4,
  createdDate: now - 1,
  updatedDate: now - 1,
}

/**
 * The newscast has no file of its own: it is the live stream, played from a point 210 minutes
 * before `now`.
 */
const newscastStart = new Date(now - 210 * MINUTE).toISOString()
const newscast = {
  ...common,
  uuid: 'd27e5b81-0c4f-5637-a2b9-81f6e03d9c45',
  title: 'Latest News Broadcast',
  videoUrl: `${liveStream}?start=${newscastStart}`,
  playbackUrl: `${liveStream}?start=${newscastStart}`,
  thumbUrl: liveStill,
  assetId: '90a4e6f7-3d15-4b82-8c7e-5f21b0d8a936',
  videoType: 3,
  analytics: { label: 'Latest News Broadcast' },
  duration: 12_398.36,
  createdDate: now - 2,
  updatedDate: now - 2,
}

/**
 * `nth` is the clip's zero-based position in the list. With `now` at 1,700,000,000,900 and a clip
 * from 5 minutes ago, the creation date is 1,699,999,700.9 seconds, which is floored and becomes
 * 1,699,999,700,000 ms. Without `updatedAfter`, the update date equals the creation date.
 */
function storyVideo({ title, storyUrl, storyUuid, picture, ...clip }: Clip, nth: number) {
  const uuid = mockUuid('c11b0000', nth + 1)
  // The content service stores dates in whole seconds.
  const createdDate = Math.floor(now / 1000 - clip.minutesAgo * 60) * 1000
  // Passes the rounded date, so the time in the folder name agrees with `createdDate`. The scene
  // is the picture's name up to its first dot.
  const { videoUrl, thumbUrl } = filesOf(
    clip.origin,
    uuid,
    createdDate,
    picture.split('.')[0]!,
    clip.duration,
  )
  // Varies the image sources: the widths are 472, 939, 1406 and so on, and positions 0, 3, 6 and
  // so on are cropped at the center.
  const source = { width: 472 + nth * 467, crop: nth % 3 ? '122x0' : 'center' }
  return {
    ...common,
    uuid,
    storyUuid,
    title,
    videoUrl: `${videoUrl}?hls_version=7`,
    thumbUrl,
    teaserImage: imagePath('16x9', 986, `${storyUuid}-${picture}`, source),
    storyUrl,
    videoType: 3,
    analytics: { label: title },
    duration: clip.duration,
    createdDate,
    updatedDate: createdDate + (clip.updatedAfter ?? 0) * MINUTE,
  }
}

/**
 * Newest first: the creation dates are `now`, `now - 1` and `now - 2`.
 */
const featured = [live, weathercast, newscast]
/**
 * `map` passes the index as `nth`, so moving a clip within the list changes its uuid and its image
 * source.
 */
const teasers = clips.map(storyVideo)

/**
 * Response of the Watch service. `featured` contains the live stream and recent broadcasts, `teasers` the videos of
 * stories.
 */
export const MOCK_WATCH_RESPONSE = {
  featured,
  teasers,
  featuredCount: featured.length,
  teaserCount: teasers.length,
  nextPageUrl: `/${siteSlug}/?size=${PAGE_SIZE}&featuredType=1&offset=${PAGE_SIZE}`,
}
