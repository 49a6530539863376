/*
 * Renders the weathercast card with the real store and a mocked video player, then drives the card
 * through the props it last handed to that player. The tests call `onPlay` and `onEnd` themselves
 * and change the URL by rendering again, so no video plays. Focus is a plain variable that takes
 * effect at the next render, whereas the app state changes through the simulator.
 */
import { act, render } from '@testing-library/react'
import { Provider } from 'react-redux'
import { VideoPlayer } from '@/components/video'
import { selectExtra } from '@/config'
import { store } from '@/data/store'
import { simulator } from '@/platform/simulator.web'
import { Weathercast } from './Weathercast'

/**
 * Jest hoists `jest.mock` above this line and accepts outer variables in a factory only if their
 * names begin with `mock`.
 */
let mockIsFocused = true
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
}))
jest.mock('@/components/video', () => ({ VideoPlayer: jest.fn(() => null) }))

const weathercast = (url: string) => (
  <Provider store={store}>
    <Weathercast weatherModel={{ video: { url } }} heading="" title="" />
  </Provider>
)
/** Renders the card and waits until the ad tag is complete, which renders the player again. */
const show = (url: string) => act(async () => render(weathercast(url)))
/**
 * Looks up the last call each time, because the props of older calls hold the callbacks of older
 * renders.
 */
const player = () => jest.mocked(VideoPlayer).mock.lastCall![0]

it('replaces the video with a newer one only while the reader is not watching', async () => {
  const { rerender } = await show('noon')
  rerender(weathercast('one'))
  expect(player().videoUri).toBe('one')

  act(() => player().onPlay!())
  rerender(weathercast('two'))
  expect(player().videoUri).toBe('one')
  act(() => player().onEnd!())
  expect(player().videoUri).toBe('two')

  act(() => player().onPlay!())
  rerender(weathercast('evening'))
  expect(player().videoUri).toBe('two')
  act(() => simulator.send('appState', 'background'))
  expect(player().videoUri).toBe('evening')
  act(() => simulator.send('appState', 'active'))

  act(() => player().onPlay!())
  // Changing the variable renders nothing by itself. The next line applies it together with the
  // new URL.
  mockIsFocused = false
  rerender(weathercast('three'))
  expect(player().videoUri).toBe('three')
})

it('sends only the path to the ad server if the build has no site URL', async () => {
  const site = jest.replaceProperty(selectExtra(), 'baseSiteUrl', undefined)
  await show('noon')
  expect(new URL(player().adTagUrl!).searchParams.get('url')).toBe('/weather')
  site.restore()
})
