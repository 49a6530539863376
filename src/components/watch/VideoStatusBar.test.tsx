/*
 * Checks when the status bar shows a video's age, with a clock that moves on by a minute between
 * loading and rendering. The status and section are empty, so the age is the only text.
 */
import { render, screen } from '@testing-library/react'
import { store } from '@/data/store'
import { selectWatchVideoPlayerTheme } from '@/data/theme'
import type { WatchTeaser } from '@/data/watch'
import { formatTimeSince } from '@/lib/timeTexts'
import { VideoStatusBar } from './VideoStatusBar'

const MINUTE_MS = 60_000

// At 0.5 minutes, the live video hides its age although it is 1.5 minutes old when rendered, while
// "Weather" shows "1m".
it.each([
  ['Live Event Broadcast', 120, '2h'],
  ['Live Event Broadcast', 0.5, ''],
  ['Weather', 0.5, '1m'],
])('%s, loaded when it was %d minutes old, shows the age "%s" a minute later', (label, minutes, age) => {
  jest.useFakeTimers()
  const publishedDate = Date.now() - minutes * MINUTE_MS
  const nowPlaying = {
    sectionDisplayName: '',
    publishedDate,
    timeSincePublish: formatTimeSince(publishedDate),
    analytics: { label },
  } as WatchTeaser
  const theme = selectWatchVideoPlayerTheme(store.getState()).videoStatusBar
  jest.advanceTimersByTime(MINUTE_MS)
  render(
    <VideoStatusBar nowPlaying={nowPlaying} status="" onShare={() => {}} theme={theme} testID="status-bar" />,
  )
  expect(screen.getByTestId('status-bar').textContent).toBe(age)
})
