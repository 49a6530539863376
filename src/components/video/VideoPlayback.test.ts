import type { Player } from '@/platform/player'
import { VideoPlayback } from './VideoPlayback'

const mockPlayer = {
  load: jest.fn(),
  play: jest.fn(),
  scheduleAd: jest.fn(),
  isLive: async () => false,
  getDuration: async () => 40,
  getSubtitles: async () => [],
  setSubtitle: jest.fn(),
} satisfies Partial<Player>
jest.mock('@/platform/player', () => ({ createPlayer: () => mockPlayer }))

const clip = (url: string) => ({ url, type: 'progressive' }) as const
const NO_SUBTITLES = { enabled: false, language: null, loaded: true }

beforeEach(() => jest.clearAllMocks())

test('a press holds for the video that takes the place of one that has not loaded yet', async () => {
  const playback = new VideoPlayback('Weather', jest.fn())
  playback.load(clip('noon'), { url: 'noon', title: '' })
  playback.start()
  playback.load(clip('one'), { url: 'one', title: '' })
  await playback.prepare(NO_SUBTITLES)
  expect(mockPlayer.play).toHaveBeenCalledTimes(1)

  playback.notePlay(0)
  playback.load(clip('two'), { url: 'two', title: '' })
  await playback.prepare(NO_SUBTITLES)
  expect(mockPlayer.play).toHaveBeenCalledTimes(1)
})

test('the address for the ad counts that is known when the video starts', async () => {
  const playback = new VideoPlayback('Weather', jest.fn())
  const becomeReady = () => playback.prepare(NO_SUBTITLES)
  playback.load(clip('https://videos.example/clip.mp4'), { url: '', title: '' })
  playback.setAdTagUrl('first')
  await becomeReady()
  playback.setAdTagUrl('complete')
  playback.start()
  expect(mockPlayer.play).not.toHaveBeenCalled()
  await becomeReady()
  playback.notePlay(0)
  playback.setAdTagUrl('too late')
  playback.start()
  expect(mockPlayer.scheduleAd.mock.calls).toEqual([['first'], ['complete']])
  expect(mockPlayer.load).toHaveBeenCalledTimes(2)
})
