import { render, screen } from '@testing-library/react'
import { store } from '@/data/store'
import { selectWatchVideoPlayerTheme } from '@/data/theme'
import type { WatchTeaser } from '@/data/watch'
import { VideoStatusBar } from './VideoStatusBar'

const MINUTE_MS = 60_000

it.each([
  ['Live Event Broadcast', 120, '2h'],
  ['Live Event Broadcast', 0.5, ''],
  ['Weather', 0.5, '30s'],
])('%s, for %d minutes: "%s"', (label, minutes, age) => {
  jest.useFakeTimers()
  const nowPlaying = {
    sectionDisplayName: '',
    publishedDate: Date.now() - minutes * MINUTE_MS,
    analytics: { label },
  } as WatchTeaser
  const theme = selectWatchVideoPlayerTheme(store.getState()).videoStatusBar
  render(
    <VideoStatusBar nowPlaying={nowPlaying} status="" onShare={() => {}} theme={theme} testID="status-bar" />,
  )
  expect(screen.getByTestId('status-bar').textContent).toBe(age)
})
