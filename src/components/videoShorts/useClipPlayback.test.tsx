/*
 * Takes one clip through a pause, a stay in the background and a new player, and checks which
 * commands `useClipPlayback` gives. A real `ShortsPlayer` passes its scripts to `commands`, the
 * simulator changes the app's state, and the wrapper hook `useClip` holds the paused state.
 */
import { act, renderHook } from '@testing-library/react'
import { useState, type PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { store } from '@/data/store'
import { simulator } from '@/platform/simulator.web'
import { ClipViewing } from './ClipViewing'
import { PlayerState, ShortsPlayer } from './ShortsPlayer'
import { useClipPlayback } from './useClipPlayback'

it('a paused clip stays paused and continues at its position, even if the system has ended its page', () => {
  const commands: string[] = []
  const player = new ShortsPlayer()
  // Keeps only the method and a numeric first argument, such as "seekTo(7.5" or "playVideo(".
  player.connect((script) => commands.push(/player\.(\w+\([\d.]*)/.exec(script)![1]!))
  const clip = { player, viewing: new ClipViewing(), isInView: true, isHeld: false }
  function useClip({ isPlayerReady }: { isPlayerReady: boolean }) {
    const [isPaused, setPaused] = useState(false)
    return useClipPlayback({ ...clip, isPlayerReady, isPaused, setPaused })
  }
  const { result, rerender } = renderHook(useClip, {
    initialProps: { isPlayerReady: false },
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  })
  function makeReady() {
    // This has to come before `isPlayerReady` changes, so that the clip seeks before it plays.
    act(() => result.current.handleReady())
    rerender({ isPlayerReady: true })
  }
  // Empties the list, so that each check sees only the commands since the previous one.
  const starts = () => commands.splice(0).filter((command) => /^(seekTo|playVideo)/.test(command))

  makeReady()
  act(() => result.current.handleStateChange(PlayerState.PLAYING))
  act(() => result.current.trackTime(7.5))
  expect(starts()).toEqual(['seekTo(0', 'playVideo('])

  act(() => result.current.toggle())
  act(() => simulator.send('appState', 'background'))
  rerender({ isPlayerReady: false })
  act(() => simulator.send('appState', 'active'))
  makeReady()
  // The new player reports the start of the clip until it plays.
  act(() => result.current.trackTime(0))
  // The clip is still paused, so the new player must not start.
  expect(starts()).toEqual([])

  // The reader can press play while the page is still loading.
  rerender({ isPlayerReady: false })
  act(() => result.current.toggle())
  makeReady()
  // `toggle` has already sent a play command of its own, so the list contains more than this seek.
  // The reported 0 has not replaced 7.5, because `trackTime` keeps the position while a seek is
  // due.
  expect(starts()).toContain('seekTo(7.5')
})
