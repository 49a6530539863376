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

test('the address for the ad counts that is known when the video starts', async () => {
  const playback = new VideoPlayback('Weather', jest.fn())
  const becomeReady = () => playback.prepare({ enabled: false, language: null, loaded: true })
  playback.load({ url: 'https://videos.example/clip.mp4', type: 'progressive' }, { url: '', title: '' })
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
