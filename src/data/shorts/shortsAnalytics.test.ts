/*
 * Calls the analytics functions and compares what reaches two spies, one on the `logEvent` of the
 * analytics service and one on the `track` of the feature-flag client. A table covers functions
 * that log a single event, and the later tests follow rules that span several calls, such as a
 * visit that must be reported only once. The state of the visit lives in module variables that
 * `beforeEach` does not reset, so a test that opens a visit also has to end it.
 */
import { waitFor } from '@testing-library/react'
import { ld, selectPropertyConfigId } from '@/config'
import { serveOnly } from '@/platform/flags/fakeFlags'
import { getAnalytics4 } from '@/services/analytics'
import { TeaserType } from '../feeds'
import { stored } from '../stored'
import {
  addStoryShortViewed,
  getAndClearStoryShortsEngagementHandledByToggle,
  openStoryShortsVisit,
  recordToggle,
  sendFeedbackScreenDismissedAnalytics,
  sendShortsTooltipDismissedAnalytics,
  sendShortsTooltipViewedAnalytics,
  sendStoryShortsEngagementAnalytics,
  sendStoryShortsReadFullStoryAnalytics,
  sendStoryShortsScrollerTeaserClickAnalytics,
  sendStoryShortsToggleClickAnalytics,
  sendStoryShortsViewedAnalytics,
  setOnboardingRenderedThisSession,
} from '.'

// Jest hoists this call above the imports, so the imported modules already load with the fake
// flags that `serveOnly` controls.
jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

/**
 * Replaces the call, so no event leaves the test.
 */
const logged = jest.spyOn(getAnalytics4(), 'logEvent').mockResolvedValue()
/**
 * Unlike the spy above, this one still runs the real `track` and only records its arguments.
 */
const tracked = jest.spyOn(ld, 'track')

beforeEach(() => {
  serveOnly()
  localStorage.clear()
  // Clears the recorded calls but keeps the replaced `logEvent`, which is set up only once for the
  // file.
  logged.mockClear()
  tracked.mockClear()
})

/**
 * A blank id and a missing URL count as absent, so `content_id` and `content_url` must not appear
 * in the event unless a row sets them.
 */
const story = { contentName: 'Rain', contentUuid: ' ', contentUrl: undefined }
const station = selectPropertyConfigId()

// Each row holds a label, the call, and the expected event name and parameters. Numbers arrive as
// text: position 3 becomes '3'. A visit with 0 viewed shorts gets the depth '1', because the count
// is raised to at least 1. The click section of a tooltip joins view and screen, so shorts that
// are off on `storydetail` give 'classic-storydetail'.
it.each<[string, () => void, string, object]>([
  [
    'a story opened from its short',
    () =>
      sendStoryShortsReadFullStoryAnalytics({
        ...story,
        contentUuid: 'u1',
        contentUrl: 'https://a.test/rain',
        clickText: 'Read',
        contentPosition: 3,
        clickSection: 'home_feed',
      }),
    'article_click',
    {
      content_type: 'story_short',
      click_text: 'Read',
      content_position: '3',
      content_name: 'Rain',
      content_exp_var_current: 'Classic',
      click_section: 'home_feed',
      content_url: 'https://a.test/rain',
      content_id: 'u1',
    },
  ],
  [
    'a tap on a card without a URL and an id',
    () => sendStoryShortsScrollerTeaserClickAnalytics({ ...story, clickSection: 'home_feed' }),
    'horizontal_teaser_click',
    { content_type: 'story_short', content_name: 'Rain', click_section: 'home_feed' },
  ],
  [
    'a visit without any viewed short',
    () => sendStoryShortsEngagementAnalytics(0, 'navigated_away', false),
    'story_shorts_engagement',
    { station, engagement_depth: '1', engagement_exit: 'navigated_away', onboarding_seen: 'false' },
  ],
  [
    'a press on the toggle',
    () => sendStoryShortsToggleClickAnalytics({ newView: 'shorts', clickSection: 'settings' }),
    'toggle_clicked',
    { content_type: 'story_shorts_toggle', content_status: 'shorts', click_section: 'settings' },
  ],
  [
    'a view of the weather card',
    () => sendStoryShortsViewedAnalytics(4, '', TeaserType.WeatherWidget, 'home_feed'),
    'short_viewed',
    { station, content_type: 'weather', content_position: '4', content_name: '', section: 'home_feed' },
  ],
  [
    'a view of the onboarding',
    () => sendShortsTooltipViewedAnalytics(undefined, 'onboarding_screen'),
    'tooltip_viewed',
    { station, content_type: 'onboarding_screen' },
  ],
  [
    'the dismissal of a tooltip',
    () =>
      sendShortsTooltipDismissedAnalytics('timeout', { shortsEnabled: false, sourceScreen: 'storydetail' }),
    'tooltip_dismissed',
    {
      station,
      content_type: 'story_shorts_toggle',
      dismissed: 'timeout',
      click_section: 'classic-storydetail',
    },
  ],
  [
    'an answer to the feedback card',
    () => sendFeedbackScreenDismissedAnalytics('Ask me later'),
    'feedback_screen_dismissed',
    { station, content_type: 'story_short', dismissed: 'Ask me later' },
  ],
])('reports %s', (_, send, name, params) => {
  send()
  // Comparing the whole list of calls also proves that the function logged exactly one event.
  expect(logged.mock.calls).toEqual([[name, params]])
  // The rows avoid what triggers the experiment's metric: a card clicked in `story_detail`, or
  // `trackStoryDetailShortsTeaserExperiment`.
  expect(tracked).not.toHaveBeenCalled()
})

it('reports no ad, feedback card or custom teaser in view', () => {
  // These types have no entry in `VIEWED_TYPES`, so the function returns before it logs.
  for (const type of [TeaserType.DfpAd, TeaserType.ShortsFeedback, TeaserType.Custom])
    sendStoryShortsViewedAnalytics(1, '', type)
  expect(logged).not.toHaveBeenCalled()
})

it('measures clicks on the shorts below a story by their layout', () => {
  sendStoryShortsScrollerTeaserClickAnalytics({ ...story, clickSection: 'story_detail' })
  // Here the explicit option triggers the metric, whereas the card above is measured because of
  // its click section.
  sendStoryShortsReadFullStoryAnalytics({
    ...story,
    clickText: '',
    contentPosition: 1,
    clickSection: 'story_detail',
    trackStoryDetailShortsTeaserExperiment: true,
  })
  // Keeps only the first two arguments of each call, so that further ones do not affect the
  // comparison.
  expect(tracked.mock.calls.map(([name, data]) => [name, data])).toEqual([
    ['story_detail_shorts_teaser_click', { layout: 'horizontal' }],
    ['story_detail_shorts_teaser_click', { layout: 'infinite' }],
  ])
})

it('reports the end of the visit when the shorts are turned off, and stores the choice', async () => {
  openStoryShortsVisit()
  // The second 'b' adds nothing to the set, so the visit ends with a depth of 3.
  for (const story of ['a', 'b', 'b', 'c']) addStoryShortViewed(story)
  setOnboardingRenderedThisSession()
  recordToggle(true, false)
  // The shorts are already off in this call, so it reports the toggle but no visit.
  recordToggle(false, false)

  expect(logged.mock.calls).toEqual([
    [
      'story_shorts_engagement',
      { station, engagement_depth: '3', engagement_exit: 'toggle', onboarding_seen: 'true' },
    ],
  ])
  // Reading the mark also ends the visit, which is why the second read returns false.
  expect(getAndClearStoryShortsEngagementHandledByToggle()).toBe(true)
  expect(getAndClearStoryShortsEngagementHandledByToggle()).toBe(false)
  // The default passed to both calls is off, so the assigned view is 'classic': the first press
  // returns to it, the second leaves it.
  const views = { ld_assigned_view: 'classic', screen: 'news_feed' }
  expect(tracked.mock.calls.map(([name, data]) => [name, data])).toEqual([
    [
      'returned_to_assigned_view',
      { ...views, from_view: 'shorts', new_view: 'classic', in_assigned_view_after: 'true' },
    ],
    [
      'left_assigned_view',
      { ...views, from_view: 'classic', new_view: 'shorts', in_assigned_view_after: 'false' },
    ],
  ])
  // `recordToggle` does not wait for its writes to the storage, so the test retries until both
  // presses are counted.
  await waitFor(async () => expect(await stored.STORY_SHORTS_TOGGLE_COUNT.get()).toBe(2))
  // Installed apps have stored the choice under this key.
  expect(localStorage.getItem('OVERRIDE_SHORTS_DEFAULT')).toBe('true')
})

it('does not report a visit again that has already ended', () => {
  openStoryShortsVisit()
  recordToggle(true, false)
  // A new visit overwrites the mark of the reported one. The next line therefore reads false, and
  // sets the visit back to 'none'.
  openStoryShortsVisit()
  expect(getAndClearStoryShortsEngagementHandledByToggle()).toBe(false)

  // The shorts were on, but no visit is open any more, so the engagement event is not logged a
  // second time.
  recordToggle(true, false)
  expect(logged).toHaveBeenCalledTimes(1)
  expect(getAndClearStoryShortsEngagementHandledByToggle()).toBe(false)
})
