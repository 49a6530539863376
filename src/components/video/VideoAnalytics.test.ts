/*
 * Feeds a `VideoAnalytics` with hand-made playback events and compares what it logs. `view` opens
 * a viewing with known type and duration, `watch` plays a stretch of it, and `reported` reads the
 * logged events from the simulator's shared list. Loading the content info first matters, because
 * seeks and positions are only tracked once the type is "vod".
 */
import type { Player } from '@/platform/player'
import { simulator } from '@/platform/simulator.web'
import { VideoAnalytics } from './VideoAnalytics'

/**
 * An infinite duration stands for a live stream.
 */
const player = (duration: number, time = 0) =>
  ({
    isLive: async () => duration === Infinity,
    getDuration: async () => duration,
    getCurrentTime: async () => time,
  }) as Player

const video = { url: 'https://video.test/harbor.m3u8', title: 'Harbor', uuid: 'h' }

type Event = { event: string; params: Record<string, unknown> }

/**
 * `logEvent` is not awaited by the class, so a timer lets pending promises finish before the list
 * is read.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve))

async function reported() {
  await settle()
  return ((simulator.lists.analytics ?? []) as Event[])
    .filter(({ event }) => event === 'video_play')
    .map(({ params }) => params)
}

async function view(duration: number) {
  const analytics = new VideoAnalytics(player(duration, 40), 'Story')
  analytics.startViewing(video)
  await analytics.loadContentInfo()
  return analytics
}

function watch(analytics: VideoAnalytics, from: number, to: number) {
  analytics.trackPlay(from)
  analytics.trackPlaying(from)
  for (let time = from; time <= to; time += 0.5) analytics.trackTime(time)
}

beforeEach(() => {
  simulator.lists.analytics = []
})

test('a video that plays to its end is reported once, with the watched time', async () => {
  const analytics = await view(60)
  // Watched are 0 to 10 and 40 to 60, which makes 30 seconds; the jump to 40 comes during the
  // pause and adds nothing. Playing at 0 is a start, so only the play at 40 counts as a resume.
  watch(analytics, 0, 10)
  analytics.trackPause(10)
  analytics.trackTime(40)
  await analytics.trackSeek()
  watch(analytics, 40, 60)
  analytics.handleEnd()
  analytics.handleLeave()
  analytics.startViewing(video)
  expect(await reported()).toEqual([
    expect.objectContaining({
      station: 'KPAL',
      screen: 'Story',
      content_id: 'h',
      content_type: 'vod',
      content_completion: '100',
      content_seeks: '1',
      content_pauses: '1',
      content_resumes: '1',
      content_status: null,
      video_seconds: '30',
    }),
  ])
})

test('a video is only reported if it was watched; an ad does not count as watched time', async () => {
  const analytics = await view(60)
  analytics.trackPlay(0)
  analytics.trackAdStart()
  analytics.trackPause(0)
  // These 20 seconds pass during the ad, so no time accumulates and `handleLeave` logs nothing.
  watch(analytics, 0, 20)
  analytics.handleLeave()
  expect(await reported()).toEqual([])

  analytics.trackAdEnd(true)
  watch(analytics, 0, 3)
  analytics.handleLeave()
  expect(await reported()).toMatchObject([{ content_status: 'video_impression', content_pauses: '0' }])
})

test('the same video is reported again after the reader returns to the app, with all counts so far', async () => {
  const analytics = await view(Infinity)
  watch(analytics, 100, 105)
  analytics.handleLeave()
  analytics.handleReturn()
  // `handleReturn` clears the watched time but keeps the counters: 2 seconds, yet a second resume.
  watch(analytics, 105, 107)
  analytics.handleLeave()
  const live = {
    content_type: 'live',
    content_duration: '0',
    content_position: '0',
    content_status: 'video_ad',
  }
  expect(await reported()).toMatchObject([
    { ...live, video_seconds: '5', content_resumes: '1' },
    { ...live, video_seconds: '2', content_resumes: '2' },
  ])
})

test('late data about the previous source does not change the fields of the next source', async () => {
  const analytics = new VideoAnalytics(player(60), 'Story')
  const onFields = jest.fn()
  analytics.listen(onFields)
  analytics.startViewing(video)
  const late = analytics.loadContentInfo()
  analytics.startViewing({ ...video, url: 'https://video.test/city.m3u8' })
  await late
  expect(onFields).not.toHaveBeenCalled()
  await analytics.loadContentInfo()
  // A counter is not part of the type, status and duration that trigger the callback, so the
  // number of calls stays 1.
  analytics.count('content_shares')
  expect(onFields).toHaveBeenCalledTimes(1)
  expect(onFields).toHaveBeenCalledWith(
    expect.objectContaining({ content_url: 'https://video.test/city.m3u8', content_duration: 60 }),
  )
})
