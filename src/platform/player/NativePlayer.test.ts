import { NativePlayer } from './NativePlayer'

jest.mock('react-native-video', () => ({
  AdEvent: { STARTED: 'STARTED', COMPLETED: 'COMPLETED', SKIPPED: 'SKIPPED', ERROR: 'ERROR' },
}))
jest.mock('expo-crypto', () => ({ randomUUID: () => 'player' }))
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
    onAdStarted: () => seen.push('ad'),
  })
  player.load({ url: 'https://videos.example/clip.mp4', type: 'progressive' })
  player.reports.onLoad(loaded)
  return { player, seen }
}

const setRate = (player: NativePlayer, playbackRate: number) => {
  player.reports.onPlaybackRateChange({ playbackRate } as never)
  jest.runAllTimers()
}

test('a wait for data is no pause; the view’s own button is one', () => {
  const { player, seen } = start()
  player.play()
  setRate(player, 1)
  player.reports.onPlaybackRateChange({ playbackRate: 0 } as never)
  player.reports.onBuffer({ isBuffering: true } as never)
  jest.runAllTimers()
  expect(player.getSettings().paused).toBe(false)

  player.reports.onBuffer({ isBuffering: false } as never)
  setRate(player, 0)
  expect(player.getSettings().paused).toBe(true)
  setRate(player, 1)
  expect(player.getSettings().paused).toBe(false)
  expect(seen).toEqual(['ready', 'play', 'playing', 'paused', 'play', 'playing'])
})

test('an ad that is scheduled at ready makes the player ready only once', () => {
  const { player, seen } = start()
  player.scheduleAd('https://ads.example/tag')
  player.reports.onLoad(loaded)
  player.play()
  player.reports.onReceiveAdEvent({ event: 'STARTED' } as never)
  setRate(player, 1)
  expect(player.getSettings().source?.ad).toMatchObject({ adTagUrl: 'https://ads.example/tag' })
  expect(seen).toEqual(['ready', 'play', 'ad'])
})

test('what failed is loaded again by another view', () => {
  const { player } = start()
  const { source, viewNumber } = player.getSettings()
  player.reports.onError({ error: {} } as never)
  player.load({ url: 'https://videos.example/clip.mp4', type: 'progressive' })
  expect(player.getSettings().source).toEqual(source)
  expect(player.getSettings().viewNumber).not.toBe(viewNumber)
})
