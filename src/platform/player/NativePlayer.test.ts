import { NativePlayer } from './NativePlayer'

jest.mock('react-native-video', () => ({
  AdEvent: jest.requireActual('react-native-video/src/types/Ads').AdEvent,
}))
jest.mock('expo-crypto', () => ({ randomUUID: () => 'player' }))
jest.mock('./isLiveStream', () => ({ isLiveStream: async () => true }))
jest.useFakeTimers()

const loaded = { duration: 40, textTracks: [] } as never

function start() {
  const player = new NativePlayer()
  const seen: string[] = []
  player.listen({
    onReady: () => seen.push('ready'),
    onPlay: () => seen.push('play'),
    onPlaying: () => seen.push('playing'),
    onPaused: () => seen.push('paused'),
    onInterrupted: () => seen.push('interrupted'),
    onAdStarted: () => seen.push('ad'),
    onAdFinished: () => seen.push('after ad'),
    onAdError: () => seen.push('no ad'),
    onError: () => seen.push('lost'),
  })
  player.load({ url: 'https://videos.example/clip.mp4', type: 'progressive' })
  player.reports.onLoad(loaded)
  return { player, seen }
}

const setRate = (player: NativePlayer, playbackRate: number) => {
  player.reports.onPlaybackStateChanged({ isPlaying: playbackRate > 0 } as never)
  player.reports.onPlaybackRateChange({ playbackRate } as never)
  jest.advanceTimersByTime(1000)
}

test('a wait for data is no pause; the view’s own button is one', () => {
  const { player, seen } = start()
  player.play()
  setRate(player, 1)
  player.reports.onPlaybackRateChange({ playbackRate: 0 } as never)
  player.reports.onBuffer({ isBuffering: true } as never)
  jest.advanceTimersByTime(1000)
  expect(player.getSettings().paused).toBe(false)

  player.reports.onBuffer({ isBuffering: false } as never)
  setRate(player, 0)
  expect(player.getSettings().paused).toBe(true)
  setRate(player, 1)
  expect(player.getSettings().paused).toBe(false)
  expect(seen).toEqual(['ready', 'play', 'playing', 'paused', 'interrupted', 'play', 'playing'])
})

test.each<[string, (player: NativePlayer) => void]>([
  ['headphones that come off', ({ reports }) => reports.onAudioBecomingNoisy()],
  ['a call', ({ reports }) => reports.onAudioFocusChanged({ hasAudioFocus: false })],
])('%s: an ad pauses too, and a paused video tells nothing', (_, interrupt) => {
  const { player, seen } = start()
  interrupt(player)
  player.scheduleAd('https://ads.example/tag')
  player.play()
  player.reports.onReceiveAdEvent({ event: 'STARTED' } as never)
  setRate(player, 1)
  interrupt(player)
  interrupt(player)
  expect(seen).toEqual(['ready', 'play', 'ad', 'paused', 'interrupted'])
})

test('a view that does not play when told to was refused; one that waits for data was not', () => {
  const { player, seen } = start()
  player.play()
  player.reports.onPlaybackRateChange({ playbackRate: 0 } as never)
  player.reports.onBuffer({ isBuffering: true } as never)
  jest.advanceTimersByTime(5000)
  expect(player.getSettings().paused).toBe(false)

  player.pause()
  player.play()
  jest.advanceTimersByTime(5000)
  expect(seen).toEqual(['ready', 'play', 'paused', 'play', 'paused', 'interrupted'])
})

test('a paused view that gets ready lets the screen sleep; one that was silenced asks for the sound again', () => {
  const { player } = start()
  const view = { pause: jest.fn(), resume: jest.fn() }
  player.attach(view as never)
  setRate(player, 0)
  expect(view.pause).toHaveBeenCalledTimes(1)

  player.reports.onAudioFocusChanged({ hasAudioFocus: false })
  setRate(player, 1)
  expect(view.pause).toHaveBeenCalledTimes(2)
  expect(view.resume).toHaveBeenCalledTimes(1)
})

test.each<[string, (player: NativePlayer) => void]>([
  ['a seek that takes a moment', (player) => setRate(player, 1)],
  ['another video', (player) => player.load({ url: 'https://videos.example/next.mp4', type: 'progressive' })],
])('%s is no pause', (_, goOn) => {
  const { player, seen } = start()
  player.play()
  setRate(player, 1)
  player.reports.onPlaybackRateChange({ playbackRate: 0 } as never)
  goOn(player)
  jest.advanceTimersByTime(1000)
  expect(seen).not.toContain('paused')
})

test('neither another speed nor a report that crosses the pause or the end starts a paused video', () => {
  const { player } = start()
  player.reports.onPlaybackRateChange({ playbackRate: 1.5 } as never)
  jest.advanceTimersByTime(1000)
  expect(player.getSettings().paused).toBe(true)

  player.play()
  player.pause()
  player.reports.onPlaybackStateChanged({ isPlaying: true } as never)
  setRate(player, 0)
  expect(player.getSettings().paused).toBe(true)

  player.reports.onPlaybackStateChanged({ isPlaying: true } as never)
  player.destroy()
  jest.advanceTimersByTime(1000)
  expect(player.getSettings().paused).toBe(true)
})

test('from its end it begins anew in another view, or where the reader has drawn the bar of the view', () => {
  const { player } = start()
  const onPlay = jest.fn()
  player.listen({ onPlay })
  player.scheduleAd('https://ads.example/tag')
  player.play()
  player.reports.onProgress({ currentTime: 40 } as never)
  player.reports.onEnd()
  const first = player.getSettings().viewNumber
  player.play()
  const { source, viewNumber } = player.getSettings()
  expect(viewNumber).not.toBe(first)
  expect(source).toMatchObject({ startPosition: 0, ad: undefined })
  expect(onPlay).toHaveBeenLastCalledWith({ time: 0 })

  player.reports.onEnd()
  player.reports.onSeek({ currentTime: 20, seekTime: 20 } as never)
  setRate(player, 1)
  expect(player.getSettings().viewNumber).toBe(viewNumber)
  expect(onPlay).toHaveBeenLastCalledWith({ time: 20 })
})

test('in full screen the view goes on with the film that follows, and tells the last end in vain', () => {
  const { player } = start()
  const onPlaybackFinished = jest.fn()
  const onTimeChanged = jest.fn()
  player.listen({ onPlaybackFinished, onTimeChanged }, true)
  const { viewNumber } = player.getSettings()
  player.play()
  player.reports.onEnd()
  player.load({ url: 'https://videos.example/next.mp4', type: 'progressive' })
  expect(player.getSettings().viewNumber).toBe(viewNumber)
  player.reports.onProgress({ currentTime: 40 } as never)
  player.reports.onEnd()
  expect(onTimeChanged).not.toHaveBeenCalled()
  expect(onPlaybackFinished).toHaveBeenCalledTimes(1)

  player.reports.onLoad(loaded)
  player.scheduleAd('https://ads.example/tag')
  player.load({ url: 'https://videos.example/third.mp4', type: 'progressive' })
  expect(player.getSettings().viewNumber).not.toBe(viewNumber)
})

test('a film that the view’s own button has just started rests when told to', () => {
  const { player, seen } = start()
  const view = { pause: jest.fn() }
  player.attach(view as never)
  player.reports.onPlaybackStateChanged({ isPlaying: true } as never)
  player.pause()
  jest.advanceTimersByTime(1000)
  expect(view.pause).toHaveBeenCalled()
  expect(seen).toEqual(['ready'])
})

test('an ad that stands still is left out, a video that does is lost', () => {
  const { player, seen } = start()
  player.scheduleAd('https://ads.example/tag')
  player.play()
  player.reports.onReceiveAdEvent({ event: 'STARTED' } as never)
  setRate(player, 1)
  player.reports.onProgress({ currentTime: 1 } as never)
  jest.advanceTimersByTime(6000)
  expect(player.getSettings()).toMatchObject({ paused: false, source: { ad: undefined } })
  player.reports.onProgress({ currentTime: 1 } as never)
  jest.advanceTimersByTime(14_000)
  expect(seen).toEqual(['ready', 'play', 'ad', 'no ad'])
  jest.advanceTimersByTime(2000)
  expect(seen.at(-1)).toBe('lost')

  player.load({ url: 'https://videos.example/clip.mp4', type: 'progressive' })
  jest.advanceTimersByTime(16_000)
  expect(seen.slice(-2)).toEqual(['lost', 'lost'])
})

test('what the lost view still tells does not pause the one that takes its place', () => {
  const { player } = start()
  player.scheduleAd('https://ads.example/tag')
  player.play()
  player.reports.onReceiveAdEvent({ event: 'STARTED' } as never)
  setRate(player, 1)
  player.reports.onError({ error: {} } as never)
  setRate(player, 0)
  expect(player.getSettings().paused).toBe(false)
})

test.each([
  ['an ad', ['STARTED', 'COMPLETED', 'CONTENT_RESUME_REQUESTED'], ['ad', 'after ad']],
  ['an ad whose first and last report are lost', ['AD_PROGRESS', 'ALL_ADS_COMPLETED'], ['ad', 'after ad']],
  ['an ad that cannot be played', ['ERROR', 'ALL_ADS_COMPLETED'], ['no ad']],
  ['one whose error is lost', ['ALL_ADS_COMPLETED'], ['no ad']],
])('%s is told of once; then the video’s time counts', (_, reports, told) => {
  const { player, seen } = start()
  player.scheduleAd('https://ads.example/tag')
  player.play()
  seen.length = 0
  for (const event of reports) {
    player.reports.onProgress({ currentTime: 3 } as never)
    player.reports.onReceiveAdEvent({ event } as never)
  }
  expect(seen).toEqual(told)
  player.reports.onProgress({ currentTime: 1 } as never)
  return expect(player.getCurrentTime()).resolves.toBe(1)
})

test('a video that can run before its ad has come goes without one, and tells so and its time', async () => {
  const { player, seen } = start()
  player.scheduleAd('https://ads.example/tag')
  player.play()
  player.reports.onProgress({ currentTime: 1 } as never)
  expect(await player.getCurrentTime()).toBe(0)
  player.reports.onLoad(loaded)
  setRate(player, 1)
  player.reports.onProgress({ currentTime: 2 } as never)
  expect(await player.getCurrentTime()).toBe(2)
  expect(seen).toEqual(['ready', 'play', 'no ad', 'playing'])
})

test('an ad that is scheduled at ready makes the player ready only once', () => {
  const { player, seen } = start()
  player.scheduleAd('https://ads.example/tag')
  player.play()
  player.reports.onReceiveAdEvent({ event: 'STARTED' } as never)
  setRate(player, 1)
  player.reports.onLoad(loaded)
  expect(player.getSettings().source?.ad).toMatchObject({ adTagUrl: 'https://ads.example/tag' })
  expect(seen).toEqual(['ready', 'play', 'ad'])
})

test('a stream with live ads gets a view of its own, and no other ads', () => {
  const { player } = start()
  const { viewNumber } = player.getSettings()
  const liveAds = { assetKey: 'key', params: { iu: '/7/watch', cust_params: 'station=kwzq&page=watch' } }
  player.load({ url: 'https://videos.example/live.m3u8', type: 'hls', liveAds })
  player.scheduleAd('https://ads.example/tag')
  expect(player.getSettings().source?.ad).toMatchObject({
    assetKey: 'key',
    adTagParameters: {
      adTagParameters: '?iu=%2F7%2Fwatch&cust_params=station%3Dkwzq%26page%3Dwatch',
    },
  })
  expect(player.getSettings().viewNumber).not.toBe(viewNumber)
})

test('a stream whose live ads do not come is loaded without them; only then it is lost', () => {
  const { player, seen } = start()
  player.load({
    url: 'https://videos.example/live.m3u8',
    type: 'hls',
    liveAds: { assetKey: 'key', params: {} },
  })
  const { viewNumber } = player.getSettings()
  player.reports.onError({ error: {} } as never)
  expect(player.getSettings().source).toMatchObject({
    uri: 'https://videos.example/live.m3u8',
    ad: undefined,
  })
  expect(player.getSettings().viewNumber).not.toBe(viewNumber)
  jest.advanceTimersByTime(14_000)
  expect(seen).toEqual(['ready', 'no ad'])
  jest.advanceTimersByTime(2000)
  expect(seen).toEqual(['ready', 'no ad', 'lost'])
})

test('what failed is loaded again by another view', () => {
  const { player } = start()
  const { source, viewNumber } = player.getSettings()
  player.reports.onError({ error: {} } as never)
  player.load({ url: 'https://videos.example/clip.mp4', type: 'progressive' })
  expect(player.getSettings().source).toEqual(source)
  expect(player.getSettings().viewNumber).not.toBe(viewNumber)
})
