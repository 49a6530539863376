/*
 * Sends the events of a native video view to `NativePlayer` by hand, and checks the settings and
 * player events that come out. `start` returns a loaded, paused player and the list that its
 * listeners fill, which already contains 'ready'. `setRate` plays the part of a view that starts
 * or stops. No native view exists, so commands to it go nowhere unless a test attaches a stub to
 * count them. Timers are fake, so a delay passes only when a test advances the clock.
 */
import { NativePlayer } from './NativePlayer'

// Only `AdEvent` is needed at runtime, because the player's other imports from this library are
// types. Using the real enum keeps the event names true to the library.
jest.mock('react-native-video', () => ({
  AdEvent: jest.requireActual('react-native-video/src/types/Ads').AdEvent,
}))
jest.mock('expo-crypto', () => ({ randomUUID: () => 'player' }))
// Makes every HLS stream count as live. For progressive sources, `load` doesn't ask.
jest.mock('./isLiveStream', () => ({ isLiveStream: async () => true }))
jest.useFakeTimers()

const loaded = { duration: 40, textTracks: [] } as never

function start() {
  const player = new NativePlayer()
  const seen: string[] = []
  // Must come before `onLoad`, which sends `onReady` at once.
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
  player.viewHandlers.onLoad(loaded)
  return { player, seen }
}

/**
 * Reports that the view plays (rate above 0) or has stopped (rate 0). The second that follows
 * outlasts the 150 ms report delay, but not the 2000 ms after which `play` counts as failed.
 */
const setRate = (player: NativePlayer, playbackRate: number, isSeeking = false) => {
  player.viewHandlers.onPlaybackStateChanged({ isPlaying: playbackRate > 0, isSeeking })
  player.viewHandlers.onPlaybackRateChange({ playbackRate } as never)
  jest.advanceTimersByTime(1000)
}

test('buffering does not pause the player, but the view’s own button does', () => {
  const { player, seen } = start()
  player.play()
  setRate(player, 1)
  // Rate 0 starts the 150 ms wait, and the buffering report arrives within it, so the stop is put
  // down to buffering.
  player.viewHandlers.onPlaybackRateChange({ playbackRate: 0 } as never)
  player.viewHandlers.onBuffer({ isBuffering: true } as never)
  jest.advanceTimersByTime(1000)
  expect(player.getSettings().paused).toBe(false)

  player.viewHandlers.onBuffer({ isBuffering: false } as never)
  setRate(player, 0)
  expect(player.getSettings().paused).toBe(true)
  setRate(player, 1)
  expect(player.getSettings().paused).toBe(false)
  expect(seen).toEqual(['ready', 'play', 'playing', 'paused', 'interrupted', 'play', 'playing'])
})

test.each<[string, (player: NativePlayer) => void]>([
  ['unplugging the headphones', ({ viewHandlers }) => viewHandlers.onAudioBecomingNoisy()],
  ['a phone call', ({ viewHandlers }) => viewHandlers.onAudioFocusChanged({ hasAudioFocus: false })],
])('%s also pauses an ad, but sends no event for a paused video', (_, interrupt) => {
  const { player, seen } = start()
  // The player is still paused here, so this sends nothing. The same goes for the second of the
  // two interruptions below.
  interrupt(player)
  player.scheduleAd('https://ads.example/tag')
  player.play()
  player.viewHandlers.onReceiveAdEvent({ event: 'STARTED' } as never)
  setRate(player, 1)
  interrupt(player)
  interrupt(player)
  expect(seen).toEqual(['ready', 'play', 'ad', 'paused', 'interrupted'])
})

test('pauses if the view does not start to play, unless it is buffering', () => {
  const { player, seen } = start()
  player.play()
  // This report replaces the 2000 ms timeout of `play` with the 150 ms wait, which then finds the
  // view buffering and does nothing. So even 5 seconds don't pause the player.
  player.viewHandlers.onPlaybackRateChange({ playbackRate: 0 } as never)
  player.viewHandlers.onBuffer({ isBuffering: true } as never)
  jest.advanceTimersByTime(5000)
  expect(player.getSettings().paused).toBe(false)

  player.pause()
  player.play()
  // No report follows this time, so the timeout pauses the player after 2 seconds, although
  // `isBuffering` is still set.
  jest.advanceTimersByTime(5000)
  expect(seen).toEqual(['ready', 'play', 'paused', 'play', 'paused', 'interrupted'])
})

test('lets the screen sleep after loading a paused video, and requests the audio focus again after losing it', () => {
  const { player } = start()
  const view = { pause: jest.fn(), resume: jest.fn() }
  player.attach(view as never)
  setRate(player, 0)
  expect(view.pause).toHaveBeenCalledTimes(1)

  player.viewHandlers.onAudioFocusChanged({ hasAudioFocus: false })
  // The player first pauses the view once more, then `play` resumes it, which makes two pauses and
  // one resume in all.
  setRate(player, 1)
  expect(view.pause).toHaveBeenCalledTimes(2)
  expect(view.resume).toHaveBeenCalledTimes(1)
})

test.each<[string, (player: NativePlayer) => void]>([
  ['a short stop during a seek', (player) => setRate(player, 1)],
  [
    'loading another video',
    (player) => player.load({ url: 'https://videos.example/next.mp4', type: 'progressive' }),
  ],
])('%s does not count as a pause', (_, goOn) => {
  const { player, seen } = start()
  player.play()
  setRate(player, 1)
  player.viewHandlers.onPlaybackRateChange({ playbackRate: 0 } as never)
  goOn(player)
  // Either step has cancelled the 150 ms wait. `load` also marks the player as paused, but without
  // `onPaused`.
  jest.advanceTimersByTime(1000)
  expect(seen).not.toContain('paused')
})

test('neither a speed change nor a late report starts a paused or destroyed player', () => {
  const { player } = start()
  player.viewHandlers.onPlaybackRateChange({ playbackRate: 1.5 } as never)
  jest.advanceTimersByTime(1000)
  expect(player.getSettings().paused).toBe(true)

  player.play()
  player.pause()
  // This late report would start playback after 150 ms, but the stop that follows cancels it.
  player.viewHandlers.onPlaybackStateChanged({ isPlaying: true } as never)
  setRate(player, 0)
  expect(player.getSettings().paused).toBe(true)

  player.viewHandlers.onPlaybackStateChanged({ isPlaying: true } as never)
  // `destroy` has to cancel the waiting start as well.
  player.destroy()
  jest.advanceTimersByTime(1000)
  expect(player.getSettings().paused).toBe(true)
})

test('after the end, restarts in a new view, or plays from where the reader drags the view’s seek bar', () => {
  const { player } = start()
  const onPlay = jest.fn()
  player.listen({ onPlay })
  player.scheduleAd('https://ads.example/tag')
  player.play()
  player.viewHandlers.onProgress({ currentTime: 40 } as never)
  player.viewHandlers.onEnd()
  const first = player.getSettings().viewNumber
  player.play()
  const { source, viewNumber } = player.getSettings()
  // After the end, `play` seeks to 0 by reloading the source without its ad, in a new view.
  expect(viewNumber).not.toBe(first)
  expect(source).toMatchObject({ startPosition: 0, ad: undefined })
  expect(onPlay).toHaveBeenLastCalledWith({ time: 0, isReplay: true })

  player.viewHandlers.onEnd()
  // A seek in the view clears `hasEnded`, so the start that follows is no replay and needs no
  // reload.
  player.viewHandlers.onSeek({ currentTime: 20, seekTime: 20 } as never)
  setRate(player, 1)
  expect(player.getSettings().viewNumber).toBe(viewNumber)
  expect(onPlay).toHaveBeenLastCalledWith({ time: 20, isReplay: false })
})

test('after the end, reports a replay by the view’s own button, which seeks before it plays', () => {
  const { player } = start()
  const onPlay = jest.fn()
  player.listen({ onPlay })
  player.play()
  player.viewHandlers.onEnd()
  player.viewHandlers.onSeek({ currentTime: 30, seekTime: 30 } as never)
  // `onSeek` has already cleared `hasEnded`, so only the seeking flag tells the player that this
  // is a replay.
  setRate(player, 1, true)
  expect(onPlay).toHaveBeenLastCalledWith({ time: 30, isReplay: true })
})

test('in full screen, reuses the view for the next video, and ignores its repeated end event', () => {
  const { player } = start()
  const onPlaybackFinished = jest.fn()
  const onTimeChanged = jest.fn()
  player.listen({ onPlaybackFinished, onTimeChanged }, true)
  const { viewNumber } = player.getSettings()
  player.play()
  player.viewHandlers.onEnd()
  player.load({ url: 'https://videos.example/next.mp4', type: 'progressive' })
  expect(player.getSettings().viewNumber).toBe(viewNumber)
  // The next video hasn't loaded yet, so reports of time and end are taken to belong to the
  // previous one and are dropped.
  player.viewHandlers.onProgress({ currentTime: 40 } as never)
  player.viewHandlers.onEnd()
  expect(onTimeChanged).not.toHaveBeenCalled()
  expect(onPlaybackFinished).toHaveBeenCalledTimes(1)

  player.viewHandlers.onLoad(loaded)
  player.scheduleAd('https://ads.example/tag')
  // The second video hasn't ended, so this load gets a new view even in full screen, and the
  // scheduled ad can't linger in it.
  player.load({ url: 'https://videos.example/third.mp4', type: 'progressive' })
  expect(player.getSettings().viewNumber).not.toBe(viewNumber)
})

test('pauses a video that the view’s own button has just started', () => {
  const { player, seen } = start()
  const view = { pause: jest.fn() }
  player.attach(view as never)
  player.viewHandlers.onPlaybackStateChanged({ isPlaying: true } as never)
  // The start is still waiting out its 150 ms. `pause` cancels it and pauses the view, but sends
  // no event, because the player never counted as playing.
  player.pause()
  jest.advanceTimersByTime(1000)
  expect(view.pause).toHaveBeenCalled()
  expect(seen).toEqual(['ready'])
})

test('skips an ad that stalls, and reports an error for a video that stalls', () => {
  const { player, seen } = start()
  player.scheduleAd('https://ads.example/tag')
  player.play()
  player.viewHandlers.onReceiveAdEvent({ event: 'STARTED' } as never)
  setRate(player, 1)
  player.viewHandlers.onProgress({ currentTime: 1 } as never)
  // The time limit for a stalled ad ends within these 6 seconds. The player then reloads without
  // the ad and stays unpaused.
  jest.advanceTimersByTime(6000)
  expect(player.getSettings()).toMatchObject({ paused: false, source: { ad: undefined } })
  player.viewHandlers.onProgress({ currentTime: 1 } as never)
  // The video has a longer limit, counted from its last progress: no error after 14 seconds, but
  // one by 16.
  jest.advanceTimersByTime(14_000)
  expect(seen).toEqual(['ready', 'play', 'ad', 'no ad'])
  jest.advanceTimersByTime(2000)
  expect(seen.at(-1)).toBe('lost')

  player.load({ url: 'https://videos.example/clip.mp4', type: 'progressive' })
  // The limit also covers loading, before `play` is called.
  jest.advanceTimersByTime(16_000)
  expect(seen.slice(-2)).toEqual(['lost', 'lost'])
})

test('late reports of a failed view do not pause the view that replaces it', () => {
  const { player } = start()
  player.scheduleAd('https://ads.example/tag')
  player.play()
  player.viewHandlers.onReceiveAdEvent({ event: 'STARTED' } as never)
  setRate(player, 1)
  player.viewHandlers.onError({ error: {} } as never)
  // The reload has set `isBuffering`, so a stop reported by the old view is ignored.
  setRate(player, 0)
  expect(player.getSettings().paused).toBe(false)
})

test.each([
  ['an ad', ['STARTED', 'COMPLETED', 'CONTENT_RESUME_REQUESTED'], ['ad', 'after ad']],
  ['an ad whose first and last events are missing', ['AD_PROGRESS', 'ALL_ADS_COMPLETED'], ['ad', 'after ad']],
  ['an ad that cannot be played', ['ERROR', 'ALL_ADS_COMPLETED'], ['no ad']],
  ['an ad whose error event is missing', ['ALL_ADS_COMPLETED'], ['no ad']],
])('reports %s only once, and then the time of the video', (_, reports, told) => {
  const { player, seen } = start()
  player.scheduleAd('https://ads.example/tag')
  player.play()
  seen.length = 0
  // Once the ad is over or has failed, its state is 'none', and further end events have no effect.
  for (const event of reports) {
    player.viewHandlers.onProgress({ currentTime: 3 } as never)
    player.viewHandlers.onReceiveAdEvent({ event } as never)
  }
  expect(seen).toEqual(told)
  player.viewHandlers.onProgress({ currentTime: 1 } as never)
  return expect(player.getCurrentTime()).resolves.toBe(1)
})

test('plays without the ad if the video is ready first, and reports the missing ad', async () => {
  const { player, seen } = start()
  player.scheduleAd('https://ads.example/tag')
  player.play()
  // The ad is still due, so this position isn't stored as the time of the video.
  player.viewHandlers.onProgress({ currentTime: 1 } as never)
  expect(await player.getCurrentTime()).toBe(0)
  player.viewHandlers.onLoad(loaded)
  setRate(player, 1)
  player.viewHandlers.onProgress({ currentTime: 2 } as never)
  expect(await player.getCurrentTime()).toBe(2)
  expect(seen).toEqual(['ready', 'play', 'no ad', 'playing'])
})

test('reports ready only once if an ad is scheduled in onReady', () => {
  const { player, seen } = start()
  player.scheduleAd('https://ads.example/tag')
  player.play()
  player.viewHandlers.onReceiveAdEvent({ event: 'STARTED' } as never)
  setRate(player, 1)
  // Scheduling the ad changed the source, so the view reports a second load. The ad is already
  // running by then, so it stays and no event is sent.
  player.viewHandlers.onLoad(loaded)
  expect(player.getSettings().source?.ad).toMatchObject({ adTagUrl: 'https://ads.example/tag' })
  expect(seen).toEqual(['ready', 'play', 'ad'])
})

test('a stream with live ads gets a new view, and no other ads', () => {
  const { player } = start()
  const { viewNumber } = player.getSettings()
  const liveAds = { assetKey: 'key', params: { iu: '/7/watch', cust_params: 'station=kwzq&page=watch' } }
  player.load({ url: 'https://videos.example/live.m3u8', type: 'hls', liveAds })
  player.scheduleAd('https://ads.example/tag')
  // The `=` and `&` inside `cust_params` become `%3D` and `%26`, so its value stays one parameter.
  // The call to `scheduleAd` has changed nothing.
  expect(player.getSettings().source?.ad).toMatchObject({
    assetKey: 'key',
    adTagParameters: {
      adTagParameters: '?iu=%2F7%2Fwatch&cust_params=station%3Dkwzq%26page%3Dwatch',
    },
  })
  expect(player.getSettings().viewNumber).not.toBe(viewNumber)
})

test('reloads a stream without its live ads if they fail, and reports an error only after that', () => {
  const { player, seen } = start()
  player.load({
    url: 'https://videos.example/live.m3u8',
    type: 'hls',
    liveAds: { assetKey: 'key', params: {} },
  })
  const { viewNumber } = player.getSettings()
  player.viewHandlers.onError({ error: {} } as never)
  expect(player.getSettings().source).toMatchObject({
    uri: 'https://videos.example/live.m3u8',
    ad: undefined,
  })
  expect(player.getSettings().viewNumber).not.toBe(viewNumber)
  // The failure came before the stream was ready, so the reload started the full loading limit
  // afresh. When that runs out too, there are no ads left to drop, and the error is reported.
  jest.advanceTimersByTime(14_000)
  expect(seen).toEqual(['ready', 'no ad'])
  jest.advanceTimersByTime(2000)
  expect(seen).toEqual(['ready', 'no ad', 'lost'])
})

test('reloads a failed source in a new view', () => {
  const { player } = start()
  const { source, viewNumber } = player.getSettings()
  player.viewHandlers.onError({ error: {} } as never)
  player.load({ url: 'https://videos.example/clip.mp4', type: 'progressive' })
  // The source equals the failed one, so the new view number is what makes the view load it again.
  expect(player.getSettings().source).toEqual(source)
  expect(player.getSettings().viewNumber).not.toBe(viewNumber)
})
