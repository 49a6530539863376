/*
 * Checks for which routes and flags `ShortsToggle` appears, and what pressing the story toggle
 * does to the settings and the analytics. Each test sets its flags with `serveOnly` before it
 * renders. The tests share one store, so a setting changed by one is still changed for whatever
 * runs after it here.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react'
import { Provider } from 'react-redux'
import { selectShortsEnabled, selectShortsTooltipDismissed, setShortsTooltipWasViewed } from '@/data/settings'
import { store } from '@/data/store'
import { SCREENS } from '@/navigation'
import { analyticsSdk } from '@/platform/analytics'
import { serveOnly } from '@/platform/flags/fakeFlags'
import { ShortsToggle } from '.'

// Jest moves this call above the imports, so the toggle reads its flags from the same fake module
// that `serveOnly` fills.
jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

const open = (route: string, onPress?: () => void) =>
  render(
    <Provider store={store}>
      <ShortsToggle screen={route} onPress={onPress} />
    </Provider>,
  )

const stories = { ffEnableShortsToggle: true }
const videos = { ffShowVideoShortsToggle: true }

// Each row holds a route, the flags and the expected test ID, where `undefined` means no toggle at
// all. On the Watch route with both flags, the video toggle wins because that route isn't in
// `STORY_SHORTS_SCREENS`.
it.each([
  [SCREENS.NEWS_FEED, { ...stories, ...videos }, 'story-shorts-toggle'],
  [SCREENS.STORY, stories, 'story-shorts-toggle'],
  [SCREENS.NEWS_FEED, videos, undefined],
  [SCREENS.NEWS_FEED, { ...stories, shortsToggleOverride: true }, undefined],
  [SCREENS.WATCH, { ...stories, ...videos }, 'video-shorts-toggle'],
  [SCREENS.WATCH, { ...videos, ffShowVideoShortsTab: true }, undefined],
  [SCREENS.WATCH, { ...videos, shortsToggleOverride: true }, undefined],
  [SCREENS.WEATHER, { ...stories, ...videos }, undefined],
  [SCREENS.ME, { ...stories, ...videos }, undefined],
])('the header of %s with %j shows %s', (route, flags, testID) => {
  serveOnly(flags)
  open(route)
  // `queryByRole` returns null instead of throwing, so one assertion covers both outcomes.
  expect(screen.queryByRole('switch')).toEqual(testID ? expect.anything() : null)
  if (testID) expect(screen.getByTestId(testID)).toBeTruthy()
})

it('turns the story shorts on and never shows their tooltip again', async () => {
  serveOnly(stories)
  const sent = jest.spyOn(analyticsSdk, 'logEvent')
  const shownViews: boolean[] = []
  const onPress = () => shownViews.push(selectShortsEnabled(store.getState()))
  // Without this, `endTooltip` would skip the `tooltip_dismissed` event, and the first press would
  // send one event instead of two.
  store.dispatch(setShortsTooltipWasViewed(true))
  open(SCREENS.STORY, onPress)
  // `eventCount` is a running total, because the spy isn't cleared between presses: 2 after the
  // first, 3 after the second.
  const press = async (eventCount: number) => {
    fireEvent.click(screen.getByRole('switch'))
    await waitFor(() => expect(sent).toHaveBeenCalledTimes(eventCount))
  }

  await press(2)
  expect(selectShortsTooltipDismissed(store.getState())).toBe(true)
  expect(sent.mock.calls).toEqual([
    ['toggle_clicked', expect.objectContaining({ content_status: 'shorts', click_section: 'app_header' })],
    ['tooltip_dismissed', expect.objectContaining({ click_section: 'classic-storydetail' })],
  ])

  // The tooltip is already dismissed, so this press adds only `toggle_clicked`. `onPress` runs
  // after the setting has changed, hence the views true and then false.
  await press(3)
  await waitFor(() => expect(shownViews).toEqual([true, false]))
  expect(sent.mock.calls.slice(2).map(([name]) => name)).toEqual(['toggle_clicked'])
})
