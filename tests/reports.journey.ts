/*
 * Walks through two visits in a browser and compares what the app recorded for analytics, push and
 * ads with lists written out by hand. Helpers reduce the analytics and ad records to short lines
 * through `toLine`, so a mismatch is easy to read. The tests wait for the effect of one page
 * before they move to the next, because the final comparison can only succeed if the earlier pages
 * had time to report.
 */
import type { Page } from '@playwright/test'
import { bottomTab } from './bottomTab'
import { expect, test } from './fixtures'
import { getRecorded } from './getRecorded'
import { newsSection } from './newsSection'
import { signIn } from './signIn'

/**
 * Drops null, undefined and empty fields before joining, so no stray separators remain:
 * `toLine('app_open', undefined, undefined)` gives `app_open`, and an alert click without a screen
 * type gives `alert_link_click | Derby called off`.
 */
const toLine = (...fields: (string | null | undefined)[]) => fields.filter(Boolean).join(' | ')

const storyIn = (page: Page, section: string, title: string) => newsSection(page, section).getByText(title)

/** Name, screen type and subject of each analytics event. */
const getEvents = async (page: Page) =>
  (await getRecorded<{ event?: string; params: Record<string, string> }>(page, 'analytics'))
    .filter(({ event }) => event)
    .map(
      ({ event, params: { screen_type, screen_class, click_text, content_text, content_name, outcome } }) =>
        toLine(event, screen_type, screen_class ?? click_text ?? content_text ?? content_name ?? outcome),
    )

test('each step of a visit is reported once', async ({ page, services }) => {
  test.slow()
  await services.addStory({ title: 'Bridge opens early', section: '/news/local' })
  await services.addStory({ title: 'Rowers win at home', section: '/sports' })
  const primaryLink = { uuid: 'derby', enabled: true, order: 0, text: '', url: '/sports' }
  await services.alerts({ urgent: [{ headline: 'Derby called off', primaryLink }] })

  await page.goto('/')
  await expect(storyIn(page, 'Top Stories', 'Bridge opens early')).toBeVisible({ timeout: 20_000 })
  await page.getByRole('tab', { name: 'Local' }).click()
  await storyIn(page, 'Local', 'Bridge opens early').click()
  await expect(page.getByTestId('story-body')).toBeVisible()
  await page.getByLabel('Story back button').click()
  await page.getByRole('link', { name: 'Derby called off' }).click()
  await expect(storyIn(page, 'Sports', 'Rowers win at home')).toBeInViewport()
  // The two messages play a notification that arrives and is then tapped. Their order gives the
  // order of the two push entries in the expected list.
  await page.evaluate(() => {
    const push = { title: 'A home win', extras: { notificationUrl: '/sports/rowers-win-at-home' } }
    window.platform!.send('pushReceived', push)
    window.platform!.send('pushOpened', push)
  })
  await expect(page.getByTestId('story-body')).toBeVisible()
  await page.getByLabel('Story back button').click()
  await bottomTab(page, 'Me').click()
  await signIn(page)
  // The app loads the account before it reports the sign-in.
  await expect.poll(() => getEvents(page)).toContain('auth_success | existing_account')
  // `app_close` is the last expected entry, so the app goes to the background only after the
  // sign-in has been reported.
  await page.evaluate(() => window.platform!.send('appState', 'background'))

  // The whole list must match in order, so a missing, repeated or misplaced event keeps this from
  // passing.
  await expect
    .poll(() => getEvents(page))
    .toEqual([
      'app_open',
      'screen_view | Splash | /splash',
      'screen_view | Newsfeed | /',
      'screen_view | Newsfeed | /news/local',
      'article_click | Newsfeed | Bridge opens early',
      'screen_view | Story | /news/local/bridge-opens-early',
      'screen_view | Newsfeed | /news/local',
      'alert_link_click | Derby called off',
      'screen_view | Newsfeed | /sports',
      'push_notification_received | A home win',
      'push_notification_open | A home win',
      'screen_view | Story | /sports/rowers-win-at-home',
      'screen_view | Newsfeed | /sports',
      'navigation_click | Me',
      'screen_view | Me | /account',
      'auth_success | existing_account',
      'app_close',
    ])
  // `toMatchObject` ignores further fields of an event but still compares the length of the array,
  // so a third `view_story` would fail.
  const pushEvents = await getRecorded<{ event?: string }>(page, 'push')
  expect(pushEvents.filter(({ event }) => event === 'view_story')).toMatchObject([
    { story_url: 'https://www.example.com/news/local/bridge-opens-early', story_sections: ['news', 'local'] },
    { story_url: 'https://www.example.com/sports/rowers-win-at-home', story_sections: ['sports'] },
  ])
})

type Targeting = { page?: string }
/**
 * A banner fills either `adUnitID` and `targeting` or `adUnit` and `customTargeting`, which is why
 * all four are optional and `getBanners` falls back from one pair to the other.
 */
type Banner = {
  adUnitID?: string
  targeting?: { customTargeting: Targeting }
  adUnit?: string
  customTargeting?: Targeting
}

/** Ad unit and page type of each banner. The two SDKs for banners have different names for them. */
const getBanners = async (page: Page) =>
  (await getRecorded<Banner>(page, 'ads')).map(({ adUnitID, targeting, adUnit, customTargeting }) =>
    toLine(adUnitID ?? adUnit, (targeting?.customTargeting ?? customTargeting)?.page),
  )

/** Ad unit and page type of the ads before videos. An ad that is requested again is not repeated in the list. */
async function getVideoAds(page: Page) {
  // `cust_params` is a query string packed inside the query of the tag. The outer `get` decodes
  // it, and the second `URLSearchParams` splits it: `cust_params=page%3Dstory` becomes
  // `page=story` and then `story`.
  const ads = (await getRecorded<string>(page, 'videoAds')).map((tag) => {
    const query = new URL(tag).searchParams
    return toLine(query.get('iu'), new URLSearchParams(query.get('cust_params')!).get('page'))
  })
  // A `Set` keeps the order of first insertion, so the test can compare the order of the ads as
  // well as their number.
  return [...new Set(ads)]
}

test('each page requests its own ads', async ({ page, services }) => {
  test.slow()
  // Put an ad after the first short.
  const spacing = { adStartOffset: 1, adInterval: 5 }
  await services.flags({ shortsAdIntervalConfig: spacing, videoShortsAdInterval: spacing })
  await services.addStory({ title: 'Bridge opens early', section: '/news/local', videoSeconds: 50 })

  const app = '/7419/KPAL/News_App'
  // Waits for a banner before the test leaves the page; moving on sooner could leave the final set
  // incomplete.
  const expectBanner = (banner: string) => expect.poll(() => getBanners(page)).toContain(banner)
  await page.goto('/')
  await expectBanner(`${app}/Home/classic | home`)
  await page.getByRole('tab', { name: 'Local' }).click()
  // The app also loads the section beside the open one.
  await expectBanner(`${app}/news/nation-world/classic | section`)
  await storyIn(page, 'Local', 'Bridge opens early').click()
  await page.getByLabel('Play video').click()
  await expect.poll(() => getVideoAds(page)).toHaveLength(1)
  await page.getByLabel('Story back button').click()
  await bottomTab(page, 'Weather').click()
  await expect(page.getByTestId('driving-conditions-native-ad')).toBeAttached()
  await bottomTab(page, 'Watch').click()
  await expect.poll(() => getVideoAds(page)).toHaveLength(2)
  await bottomTab(page, 'Clips').click()
  const introduction = page.getByTestId('ShortsOnboardOverlayButton')
  await introduction.click()
  // The introduction must be gone before the arrow key is pressed, so that the key reaches the
  // shorts and moves on to the ad.
  await expect(introduction).toBeHidden()
  await page.keyboard.press('ArrowDown')
  await expect.poll(() => getVideoAds(page)).toHaveLength(3)
  await bottomTab(page, 'Newsfeed').click()
  await page.getByTestId('story-shorts-toggle').click()

  // Sets are compared because a banner may be requested more than once. An ad unit outside this
  // list still fails the test.
  await expect
    .poll(async () => new Set(await getBanners(page)))
    .toEqual(
      new Set([
        `${app}/splash`,
        `${app}/Home/classic | home`,
        `${app}/news/local/classic | section`,
        `${app}/news/nation-world/classic | section`,
        `${app}/news/local/classic | story`,
        `${app}/weather | weather`,
        `${app}/Weather/Driving-Conditions | weather`,
        `${app}/Home/shorts | home`,
      ]),
    )
  expect(await getVideoAds(page)).toEqual([
    `${app}/news/local | story`,
    `${app}/Watch/ | watch`,
    `${app}/video-shorts | videoshorts`,
  ])
})
