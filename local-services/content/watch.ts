/*
 * Assembles the video lists of the Watch pages. A request names a section and a slice of it; the
 * section's stories become clips, the weather section also gets past forecasts, and the slice is
 * cut from the joined list. Featured videos are made separately from the current time and do not
 * count towards paging. Entries come from two builders, one for videos that belong to a story and
 * one for the rest.
 */
import { hash, uuid } from '../random'
import type { Newsroom, NewsStory } from './newsroom'
import { imageFile, imagePath, storyUrl } from './teaser'

const MINUTE = 60_000
/**
 * Twelve hours, the distance between two forecast videos.
 */
const HALF_DAY = 720 * MINUTE
/**
 * Values of the `videoType` field in the entries below.
 */
const LIVE = 1
const CLIP = 2
const ON_DEMAND = 3

export const playlistUrl = (name: string) => `https://content.brakmont.example/resources/video/${name}.m3u8`
/**
 * The path matches what `imagePath` gives for a large 16x9 picture, with the host in front. The
 * file depends on the scene name alone, so clips with the same scene share a still.
 */
const still = (name: string) =>
  `https://content.brakmont.example/resources/images/16x9/1280/986/center/90/${uuid(name)}-${name}.jpg`

/**
 * Length of a story's clip in seconds, undefined without a clip. Most stories have a clip in Watch, even if the story
 * itself shows no video.
 */
const secondsOf = ({ uuid: id, videoSeconds }: NewsStory) =>
  videoSeconds ?? (hash(id) % 3 > 0 ? 35 + (hash(id) % 180) : undefined)

/**
 * Entry for a story's clip. The playlist name holds the scene and the whole seconds, so a harbor
 * clip of 95 seconds plays 'harbor-95' and reports a duration of 95.4.
 */
const onDemand = (story: NewsStory, seconds: number) => ({
  uuid: uuid(`video ${story.uuid}`),
  storyUuid: story.uuid,
  title: story.title,
  videoUrl: playlistUrl(`${story.scene}-${seconds}`),
  daiVideoUrl: null,
  thumbUrl: still(story.scene),
  streamStatus: null,
  liveStatus: null,
  playbackUrl: null,
  teaserImage: imagePath(imageFile(story), '16x9', 'large'),
  storyUrl: storyUrl(story),
  videoType: ON_DEMAND,
  analytics: { label: story.title },
  callLetters: null,
  duration: seconds + 0.4,
  hasNexusEnabled: false,
  createdDate: story.publishedDate,
  updatedDate: story.updatedDate,
})

/**
 * Entry for a video without a story. The `given` fields are spread last and so replace the
 * defaults, which is how the live entry gets its stream status. Fields without a default here,
 * such as `videoUrl`, `thumbUrl`, `videoType` and `duration`, have to come from the caller. The
 * uuid is made from the label, so two entries need different labels to be told apart.
 */
const special = (title: string, label: string, given: Record<string, unknown>, at: number) => ({
  uuid: uuid(`watch ${label}`),
  callLetters: null,
  storyUuid: null,
  title,
  daiVideoUrl: null,
  streamStatus: null,
  liveStatus: null,
  playbackUrl: null,
  teaserImage: null,
  storyUrl: null,
  analytics: { label },
  hasNexusEnabled: false,
  createdDate: at,
  updatedDate: at,
  ...given,
})

/**
 * The live broadcast leads the list, but only while the station is live. The other two are dated
 * 25 and 55 minutes before the request, so they look recent whenever the page is loaded.
 */
function featured(isLive: boolean) {
  const now = Date.now()
  const live = special(
    'KPAL 8 News Live',
    'Live Event Broadcast',
    {
      videoUrl: playlistUrl('live'),
      playbackUrl: playlistUrl('live'),
      thumbUrl: still('city'),
      assetId: '',
      videoType: LIVE,
      duration: null,
      streamStatus: 'RUNNING',
      liveStatus: true,
      hasNexusEnabled: true,
    },
    now,
  )
  return [
    ...(isLive ? [live] : []),
    special(
      'First Forecast',
      'Weather',
      {
        videoUrl: playlistUrl('weathercast-218'),
        thumbUrl: still('radar'),
        videoType: CLIP,
        duration: 217.6,
      },
      now - 25 * MINUTE,
    ),
    special(
      'Latest News Broadcast',
      'Latest News Broadcast',
      {
        videoUrl: playlistUrl('newscast-1798'),
        playbackUrl: playlistUrl('newscast-1798'),
        thumbUrl: still('harbor'),
        assetId: uuid('newscast'),
        videoType: ON_DEMAND,
        duration: 1798.3,
      },
      now - 55 * MINUTE,
    ),
  ]
}

/** Forecast videos of the last weeks: one for each morning and evening. */
const pastForecasts = () =>
  Array.from({ length: 40 }, (_, nth) => {
    // Rounds down to the last midnight or noon in UTC, then goes back half a day per entry; 40
    // entries cover 20 days. A request at 15:00 UTC starts with that day's noon.
    const at = (Math.floor(Date.now() / HALF_DAY) - nth) * HALF_DAY
    // UTC has to match the rounding above. In a western time zone, the midnight entry would show
    // the day before.
    const day = new Date(at).toLocaleDateString('en-US', { month: 'long', day: 'numeric', timeZone: 'UTC' })
    // Half days are counted from midnight on January 1, 1970, so even numbers start at midnight
    // and are mornings, and odd ones start at noon.
    const title = `First Forecast, ${day}, ${(at / HALF_DAY) % 2 ? 'evening' : 'morning'}`
    // The length follows from the title, so a forecast keeps its duration and playlist from one
    // request to the next.
    const seconds = 90 + (hash(title) % 90)
    return special(
      title,
      title,
      {
        videoUrl: playlistUrl(`weathercast-${seconds}`),
        thumbUrl: still(nth % 3 ? 'radar' : 'harbor'),
        videoType: ON_DEMAND,
        duration: seconds + 0.6,
      },
      at,
    )
  })

type WatchRequest = {
  section: string
  size: number
  offset: number
  featuredOnly: boolean
  withFeatured: boolean
  isLive: boolean
}

/**
 * One page of a Watch section: live and new videos (`featured`), and the clips of the section's stories (`teasers`).
 */
export function watchList(newsroom: Newsroom, request: WatchRequest) {
  const { section, size, offset, isLive } = request
  // Stories without a clip drop out here, before paging. Offsets therefore count videos and not
  // stories.
  const clips = newsroom.inSection(section).flatMap((story) => {
    const seconds = secondsOf(story)
    return seconds ? [onDemand(story, seconds)] : []
  })
  // Forecasts come after all clips of the section, so they appear only on pages that reach past
  // the last clip.
  const videos = section === '/weather' ? [...clips, ...pastForecasts()] : clips
  const teasers = request.featuredOnly ? [] : videos.slice(offset, offset + size)
  const leading = request.withFeatured ? featured(isLive) : []
  // With 45 videos and a size of 20, offset 20 links to offset 40, and offset 40 has no next page
  // because 60 is past the end. An offset beyond the list gives an empty page rather than an
  // error.
  return {
    featured: leading,
    teasers,
    featuredCount: leading.length,
    teaserCount: teasers.length,
    nextPageUrl: offset + size < videos.length ? `?offset=${offset + size}` : null,
  }
}
