/*
 * Sends URLs and notifications to the running app through `window.platform` and checks which
 * screen opens, what lies beneath it and what happens when the content is slow or fails. The
 * helpers at the top return functions that find the mark of a screen, such as a selected tab or a
 * heading in a web view. Most tests first wait for the news feed, so that the link meets an app
 * that has finished starting. Flags are set before the page loads, while faults aimed at one link
 * are set just before it is sent.
 */
import type { Locator, Page } from '@playwright/test'
import { expect, test } from './fixtures'
import { leaveFor } from './leaveFor'

const SITE = 'https://www.example.com'

/**
 * Takes the page as an argument, so the table of links can be built when the module loads, before
 * a test has a page.
 */
type FindElement = (page: Page) => Locator

/**
 * The button of a tab also exists while another tab is open, so it must be selected as well to
 * count as a match.
 */
const bottomTab =
  (name: string): FindElement =>
  (page) =>
    page.getByTestId(`${name}ScreenNavBtn`).and(page.locator('[aria-selected=true]'))
const newsSection =
  (name: string): FindElement =>
  (page) =>
    page.getByRole('tab', { name, exact: true, selected: true })
/**
 * Web views can be stacked. `last()` takes the last one in the document, which is the one that the
 * newest link has opened.
 */
const webPage =
  (name: string): FindElement =>
  (page) =>
    page.getByTestId('story-detail-webview').last().contentFrame().getByRole('heading', { name })
/**
 * `map('TrafficMap/map-view')` looks for the test id `map-screen/TrafficMap/map-view`.
 */
const map =
  (name: string): FindElement =>
  (page) =>
    page.getByTestId(`map-screen/${name}`)

/**
 * One URL of each kind, and an element that is visible on its screen. Consecutive URLs open different screens, so the
 * test fails if a URL opens nothing.
 */
const links: { kind: string; url: string; findElement: FindElement }[] = [
  {
    kind: 'a page of a domain that opens in the app',
    url: 'https://surveys.brakmont.example/harbor-poll',
    findElement: webPage('Harbor Poll'),
  },
  { kind: 'Watch', url: `${SITE}/watch`, findElement: bottomTab('Watch') },
  { kind: 'the traffic map', url: `${SITE}/news/traffic`, findElement: map('TrafficMap/map-view') },
  { kind: 'the weather', url: `${SITE}/weather`, findElement: bottomTab('Weather') },
  { kind: 'the radar map', url: `${SITE}/weather/radar`, findElement: map('WeatherMap-webview') },
  { kind: 'sports', url: `${SITE}/sports`, findElement: newsSection('Sports') },
  { kind: 'a section that is a web page', url: `${SITE}/your-voice`, findElement: webPage('Your Voice') },
  { kind: 'a section of the news', url: `${SITE}/news/local`, findElement: newsSection('Local') },
  {
    kind: 'any other section',
    url: `${SITE}/news/politics`,
    // This section is recognised by a heading with the name as it is written in the URL, not by a
    // selected tab.
    findElement: (page) => page.getByRole('heading', { name: 'politics', exact: true }),
  },
  { kind: 'the site itself', url: `${SITE}/`, findElement: bottomTab('Newsfeed') },
  {
    kind: 'a story',
    url: `${SITE}/news/local/bridge-opens-early`,
    findElement: (page) => page.getByLabel('Story back button'),
  },
  { kind: 'the custom page', url: `${SITE}/harbor-lights`, findElement: webPage('Harbor Festival') },
  { kind: 'any other page', url: `${SITE}/about-us`, findElement: webPage('About Us') },
]

test('each kind of link opens its screen, and only a link to another site leaves the app', async ({
  page,
  services,
}) => {
  // Triples the time limit, since a single test walks through the whole table.
  test.slow()
  // These flags decide two rows of the table: the survey domain opens inside the app because it is
  // listed here, and `/harbor-lights` leads to the festival page.
  await services.flags({
    webViewDomains: ['surveys.brakmont.example'],
    customTeaserConfig: {
      webUrl: 'https://www.brakmont.example/harbor-festival',
      deepLinkPath: '/harbor-lights',
    },
  })
  // The last row of the news links needs this story, whose title corresponds to the slug
  // `bridge-opens-early`.
  await services.addStory({ title: 'Bridge opens early' })
  await page.goto('/')
  await expect(bottomTab('Newsfeed')(page)).toBeVisible({ timeout: 15_000 })

  const open = (url: string) => page.evaluate((sent) => window.platform!.send('url', sent), url)
  for (const { kind, url, findElement } of links) {
    await test.step(kind, async () => {
      await open(url)
      // A trial click fails if another element covers this one.
      await findElement(page).click({ trial: true })
    })
  }

  // Its domain is not among `webViewDomains`. The exact comparison also proves that none of the
  // links before it left the app.
  await open('https://harbor.portalden.example/')
  await expect
    .poll(() => page.evaluate(() => window.platform!.lists.openedUrls))
    .toEqual(['https://harbor.portalden.example/'])
})

test('a link tapped during the splash screen opens after it', async ({ page, services }) => {
  await services.faults({ path: '/banner', status: 500 })
  await page.goto('/')
  // The link must be sent while the splash screen is showing, so the test waits for its graphic
  // and not for the news feed.
  await expect(page.getByTestId('screen-splash-station-graphic')).toBeVisible()
  await page.evaluate((url) => window.platform!.send('url', url), `${SITE}/weather/radar`)
  await expect(map('WeatherMap-webview')(page)).toBeVisible({ timeout: 15_000 })
})

test('a story link opened without a network loads its story when the network returns', async ({
  page,
  services,
}) => {
  const { slug } = (await services.addStory({ title: 'Bridge opens early' })) as { slug: string }
  await page.goto('/')
  await expect(bottomTab('Newsfeed')(page)).toBeVisible({ timeout: 15_000 })
  // The connection drops after the feed is visible, so the app itself has loaded and the failure
  // hits the story.
  await services.faults({ path: '/', drop: true })
  await page.evaluate((url) => window.platform!.send('url', url), `${SITE}/news/local/${slug}`)
  const failure = page.getByTestId('error-screen')
  await expect(failure).toBeVisible({ timeout: 15_000 })

  await services.clearFaults()
  // No retry is tapped. The click waits for the back button, by which the table above recognises a
  // story, and then returns to the feed.
  await page.getByLabel('Story back button').click()
  await expect(bottomTab('Newsfeed')(page)).toBeVisible()
  await expect(failure).toBeHidden()
})

test('while story shorts are on, each section link opens a screen of its own, even if the section fails to load', async ({
  page,
  services,
}) => {
  await services.flags({ ffShortsToggleDefaultOn: true })
  await page.goto('/')
  await expect(bottomTab('Newsfeed')(page)).toBeVisible({ timeout: 15_000 })
  const open = (path: string) => page.evaluate((url) => window.platform!.send('url', url), `${SITE}${path}`)
  const list = (name: string) => page.getByTestId(`${name}-ExploreFeedList-TestID/feed-list`)
  await open('/news/local')
  await expect(list('Local')).toBeVisible()

  // Set once the local section is visible, and limited to the sports feed, so that only the second
  // screen fails.
  await services.faults({ path: '/teaserdata/.*/sports', status: 500 })
  await open('/sports')
  const retry = page.getByTestId('retry-button')
  await expect(retry).toBeVisible()
  await services.clearFaults()
  await retry.click()
  await expect(list('Sports')).toBeVisible()
  // Going back must uncover the local list. If the second link had reused the first screen, that
  // list would be gone.
  await page.goBack()
  await expect(list('Local')).toBeVisible()
})

test('Back closes a section that a link has opened, even while the introduction still fades out', async ({
  page,
  services,
}) => {
  await services.flags({ ffShortsToggleDefaultOn: true })
  await page.goto('/')
  // Stretches the fade to a minute, so that Back is certainly pressed during it. The style belongs
  // to the loaded document and therefore has to be added after `goto`.
  await page.addStyleTag({ content: '* { animation-duration: 60s !important }' })
  await expect(page.getByTestId('ShortsOnboardOverlayButton')).toBeVisible()
  await page.evaluate((url) => window.platform!.send('url', url), `${SITE}/news/local`)
  const list = page.getByTestId('Local-ExploreFeedList-TestID/feed-list')
  await expect(list).toBeVisible()
  await page.goBack()
  await expect(list).toBeHidden()
})

test('two sections of the same name keep their own stories', async ({ page, services }) => {
  // The section's path ends in `crime`, as does `/news/crime`, so both lists get the same test id
  // and can be mixed up.
  await services.addStory({ title: 'Referee loses his whistle', section: '/sports/crime' })
  await page.goto('/')
  await expect(bottomTab('Newsfeed')(page)).toBeVisible({ timeout: 15_000 })
  const open = (path: string) => page.evaluate((url) => window.platform!.send('url', url), `${SITE}${path}`)
  const lists = page.getByTestId('crime-ExploreFeedList-TestID/feed-list')
  const story = lists.getByText('Referee loses his whistle')
  await open('/sports/crime')
  await expect(story).toBeVisible()
  await open('/news/crime')
  // While both lists exist, `last()` picks the newer one. Waiting for its second card makes sure
  // that its stories have arrived before the test goes back.
  await expect(lists.last().getByTestId('smallCard-title').nth(1)).toBeVisible()
  await page.goBack()
  // If stories were kept by the section's name alone, those of the news section would have
  // replaced this one.
  await expect(story).toBeVisible()
})

test('a slow story link shows a spinner immediately, and loads its story even below another screen', async ({
  page,
  services,
}) => {
  // `Promise.all` keeps the order of the calls, so `lost` is the bridge story and `slow` the pier
  // story, whichever is added first.
  const [lost, slow] = (await Promise.all([
    services.addStory({ title: 'Bridge opens early' }),
    services.addStory({ title: 'Pier closes late' }),
  ])) as { slug: string }[]
  await page.clock.install()
  await page.goto('/')
  await expect(bottomTab('Newsfeed')(page)).toBeVisible({ timeout: 15_000 })
  const open = (slug: string) =>
    page.evaluate((url) => window.platform!.send('url', url), `${SITE}/news/local/${slug}`)
  const spinner = page.getByTestId('page-spinner')

  // `times: 1` limits the fault to a single request. The unanswered story is then closed with
  // Back, which must also remove its spinner.
  await services.faults({ path: `/story/${lost!.slug}`, never: true, times: 1 })
  await open(lost!.slug)
  await expect(spinner).toBeVisible()
  await page.goBack()
  await expect(spinner).toBeHidden()

  await services.faults({ path: `/story/${slow!.slug}`, delayMs: 2500 })
  await open(slow!.slug)
  await expect(spinner).toBeVisible()
  // Moves the page's timers 5 seconds ahead, but the response still takes its 2.5 seconds of real
  // time.
  await page.clock.fastForward(5000)
  await page.evaluate((url) => window.platform!.send('url', url), `${SITE}/weather/radar`)
  await expect(map('WeatherMap-webview')(page)).toBeVisible()
  // A count of zero is stricter than being hidden: the spinner must be gone from the document
  // while the map covers the story, so the story has loaded underneath.
  await expect(spinner).toHaveCount(0)
  await page.goBack()
  await page.getByLabel('Story back button').click()
  await expect(bottomTab('Newsfeed')(page)).toBeVisible()
})

test('if the search for a link’s content gets no response, the web page of the link loads', async ({
  page,
  services,
}) => {
  await page.clock.install()
  await page.goto('/')
  await expect(bottomTab('Newsfeed')(page)).toBeVisible({ timeout: 15_000 })
  // The pattern covers both places where the content is looked up, so neither search gets a
  // response.
  await services.faults({ path: '/(story|teaserdata)/.*bridge-opens-early', never: true })
  await page.evaluate((url) => window.platform!.send('url', url), `${SITE}/news/local/bridge-opens-early`)
  const spinner = page.getByTestId('page-spinner')
  await expect(spinner).toBeVisible()
  // The visible spinner shows that the search has begun. Only then can the jump of 15 seconds use
  // up its time limit.
  await page.clock.fastForward(15_000)
  await webPage('Bridge Opens Early')(page).click({ trial: true })
  await expect(spinner).toBeHidden()
})

test('after a long absence, a notification opens its story above the one that was open', async ({
  page,
  services,
}) => {
  await page.goto('/')
  await expect(bottomTab('Newsfeed')(page)).toBeVisible({ timeout: 15_000 })
  // The notification carries a path without the site, such as `/news/local/` followed by the slug,
  // unlike the full URLs of the other tests.
  const openStory = async (title: string) => {
    const { slug } = await services.addStory({ title })
    const extras = { notificationUrl: `/news/local/${slug}` }
    await page.evaluate((sent) => window.platform!.send('pushOpened', { extras: sent }), extras)
  }
  const heading = (name: string) => page.getByTestId('story-scroll-view').getByRole('heading', { name })
  await openStory('Bridge opens early')
  await expect(heading('Bridge opens early')).toBeVisible()
  // Puts the page's time 45 × 60,000 = 2,700,000 milliseconds ahead between leaving and returning.
  await leaveFor(page, 45)
  await openStory('Pier closes late')
  await expect(heading('Pier closes late')).toBeVisible()
  // The first story must still lie beneath the second, so the long absence has not cleared the
  // open screens.
  await page.goBack()
  await expect(heading('Bridge opens early')).toBeVisible()
})
