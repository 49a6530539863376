/*
 * Renders whole stories and checks their text, embeds, ads and links. A test with its own story
 * adds it to the local services, sets replies for the pages that its embeds will request, and then
 * opens it by uuid. Content inside embeds is reached through their frames, while ads, analytics
 * and opened URLs are read from the lists that the platform records in the window.
 */
import type { Locator, Page } from '@playwright/test'
import { expect, test } from '../fixtures'
import { leaveFor } from '../leaveFor'

/**
 * Without a uuid the address is `/kit/#story body`; with `abc` it is `/kit/?story=abc#story body`.
 * The query must come before the hash, or it would become part of it.
 */
const openStory = async (page: Page, uuid = '') => {
  await page.goto(`/kit/${uuid && `?story=${uuid}`}#story body`)
  await expect(page.getByTestId('story-body')).toBeVisible()
}
/**
 * The story element scrolls, not the window, so the step is applied to that element.
 */
const scrollOn = (page: Page) => page.getByTestId('story').evaluate((story) => story.scrollBy(0, 500))
/**
 * A list that does not exist yet counts as empty, so a test can poll before the first entry.
 * Elements of type `never` let each caller state its own type.
 */
const listOf = (page: Page, name: string) =>
  page.evaluate((list) => (window.platform?.lists[list] ?? []) as never[], name)

/** Returns the markup of an embed in the format of the content platform. */
const embed = (type: string, file: string) =>
  `<kx-embed data-embed-type="${type}" data-embed-file="${encodeURIComponent(file)}"></kx-embed>`

test('a long story shows every embed in full as the reader gets there', async ({ page }) => {
  await openStory(page)
  await expect(page.getByText('PORT ALDEN, Wash. — At 4:50 in the morning')).toBeVisible()

  // Keep the order of the story, because the loop below scrolls only downward.
  const inFrames = [
    ['TwitterEmbedWebView', 'Fog over Lower Quay'],
    ['UniversalHtmlEmbedWebView', 'Mill Road'],
    ['FacebookEmbedWebView', 'The 7:10 boat runs again'],
    ['InstagramEmbedWebView', 'First light from the car deck'],
    ['UniversalHtmlEmbedWebView', 'Standing room only at 5:15'],
    ['YouTubeEmbedWebView', 'harbor-live from 65 s'],
  ] as const
  for (const [testId, text] of inFrames) {
    // Two entries share a test id. `last()` is evaluated again at each check, so it finds the
    // earlier embed while the later one is not there yet.
    const frame = page.getByTestId(testId).last()
    const content = frame.contentFrame().getByText(text)
    // Each attempt scrolls 500 pixels further, because an embed appears only as the reader
    // approaches it.
    await expect(async () => {
      await scrollOn(page)
      await expect(content).toBeAttached({ timeout: 500 })
    }).toPass()
    // The frame still moves while the embeds above it adjust their height.
    await expect(async () => {
      await frame.scrollIntoViewIfNeeded()
      await expect(content).toBeInViewport({ ratio: 1, timeout: 500 })
    }).toPass()
  }
  await page.getByTestId('comments-cta-button').scrollIntoViewIfNeeded()
  await expect(page.getByTestId('VideoEmbed')).toContainText('Watch: Twenty-four hours')
  await expect(page.getByTestId('LiveStreamEmbed')).toContainText('LIVE NOW')
  const story = page.getByTestId('story')
  expect(await story.evaluate(({ scrollWidth, clientWidth }) => scrollWidth - clientWidth)).toBe(0)

  // The positions must count up from 1 in the order of the requests: five ads give "1" to "5". A
  // skipped, repeated or swapped number fails.
  const asked = (await listOf(page, 'ads')) as { targeting: { customTargeting: { pos: string } } }[]
  const positions = asked.map(({ targeting }) => targeting.customTargeting.pos)
  expect(positions.length).toBeGreaterThan(4)
  expect(positions).toEqual(positions.map((_, index) => String(index + 1)))

  await page.getByTestId('comments-cta-button').tap()
  await expect(page.getByText('The conversation is open')).toBeAttached()
})

test('a story of broken HTML stays readable in dark mode', async ({ page, services }) => {
  await page.emulateMedia({ colorScheme: 'dark' })
  // The markup mixes unclosed tags, text in wrong places, an unknown embed type and attributes
  // that cannot be decoded: "100%" is not valid percent-encoding, and "%7Bnot" is not valid JSON
  // after decoding. The script and the `onerror` handler would change the page title if they ran.
  const { uuid } = await services.addStory({
    title: 'Broken',
    html: `Loose <b>start<p style="color:notacolor;width:9999px">First</b> text
      <kx-embed data-embed-type="image" data-caption="100%" data-thumburl="/16x9/640/boat.jpg"><p style="color:black">Second text
      <kx-embed data-embed-type="livestream" data-renditions="%7Bnot"></kx-embed>
      <ul>Loose item<li>Third text</ul></div><table><tr>Fourth text<img>
      <kx-embed data-embed-type="hologram"></kx-embed><a>Fifth text</a><img src="x" onerror="document.title = 'run'">
      <center>Sixth &nosuch; text</center><details><summary>Seventh</summary>Eighth text</details>
      <table><caption>Ninth text</caption><tr>${'<td>Column</td>'.repeat(12)}</tr></table><script>document.title = 'run'</script><!-- `,
  })
  await openStory(page, uuid)
  for (const nth of ['First', 'Second', 'Third', 'Fourth', 'Fifth', 'Sixth', 'Seventh', 'Eighth', 'Ninth'])
    await expect(page.getByText(nth)).toBeVisible()
  // The paragraph asks for black, which would be unreadable on the dark background, so the theme's
  // light gray must win.
  await expect(page.getByText('Second')).toHaveCSS('color', 'rgb(204, 204, 204)')
  // Twelve columns are wider than the window. The last one must start outside it and still be
  // reachable by scrolling.
  const lastColumn = page.getByText('Column').last()
  await expect(lastColumn).not.toBeInViewport()
  await lastColumn.scrollIntoViewIfNeeded()
  await expect(lastColumn).toBeInViewport({ ratio: 1 })
  await expect(page.getByText('100%')).toBeVisible()
  expect(await page.title()).not.toBe('run')
})

test('an embed that first reports a height of 0 is still shown', async ({ page, services }) => {
  // The script stands before the text, so the height of 0 is posted before there is anything to
  // measure.
  const { uuid } = await services.addStory({
    title: 'Late',
    html: embed('code', "<script>ReactNativeWebView.postMessage('0')</script>Laid out"),
  })
  await openStory(page, uuid)
  const content = page.getByTestId('UniversalHtmlEmbedWebView').contentFrame().getByText('Laid out')
  await expect(content).toBeInViewport({ ratio: 1 })
})

test('an embed grows with its content, but not endlessly if the height of the content depends on the frame', async ({
  page,
  services,
}) => {
  // The first panel grows when its button reveals a paragraph with 400 pixels of padding. The
  // second is always twice as high as its frame, so a frame that kept adopting the height would go
  // from 300 to 600, 1200 and so on.
  const { uuid } = await services.addStory({
    title: 'Panels',
    html: `${embed('code', '<button onclick="results.hidden = false">Vote</button><p id="results" hidden style="padding-top: 400px">Results</p>')}
      ${embed('code', '<div style="height: 200vh">As high as two windows</div>')}`,
  })
  await openStory(page, uuid)
  const panels = page.getByTestId('UniversalHtmlEmbedWebView')
  const heightOf = async (panel: Locator) => (await panel.boundingBox())!.height
  await expect.poll(() => heightOf(panels.last())).toBeGreaterThan(600)
  await panels.first().contentFrame().getByText('Vote').tap()
  await expect.poll(() => heightOf(panels.first())).toBeGreaterThan(400)
  // Checked last, so that endless growth has had time to pass the limit while the other panel was
  // tested.
  expect(await heightOf(panels.last())).toBeLessThan(3000)
})

test('links and forms in an HTML embed open inside, and the embed follows the height of each page', async ({
  page,
  services,
}) => {
  const { uuid } = await services.addStory({
    title: 'Quiz',
    html: embed('code', '<form action="/quiz"><button name="boat" value="late">Late</button></form>'),
  })
  // The page posts a message that is not a number. The height must still follow the content.
  await services.faults({
    path: '/quiz',
    body: `<p style="height: 500px">Question 2</p><a href="/results">Results</a>
      <script>ReactNativeWebView.postMessage('A message of the quiz')</script>`,
  })
  // This page loads by itself.
  await services.faults({ path: '/results', body: `<script>location.href = '/thanks'</script>` })
  await services.faults({ path: '/thanks', body: 'Thanks' })
  await openStory(page, uuid)
  const panel = page.getByTestId('UniversalHtmlEmbedWebView')
  const height = async () => (await panel.boundingBox())!.height
  const content = panel.contentFrame()
  await content.getByText('Late').click()
  await expect(content.getByText('Question 2')).toBeVisible()
  await expect.poll(height).toBeGreaterThan(500)
  expect(await services.requests('/quiz')).toMatchObject([{ query: { boat: 'late' } }])

  await content.getByText('Results').click()
  await expect(content.getByText('Thanks')).toBeInViewport({ ratio: 1 })
  // The embed was higher than 500 pixels for the question, so it must be able to shrink as well as
  // grow.
  await expect.poll(height).toBeLessThan(400)
  expect(await listOf(page, 'openedUrls')).toEqual([])
})

test('an answer in an HTML embed that fails to load is sent again when the reader returns to the app', async ({
  page,
  services,
}) => {
  const { uuid } = await services.addStory({
    title: 'Quiz',
    html: embed('code', '<form action="/quiz"><button>Answer</button></form>'),
  })
  await services.faults({ path: '/quiz', drop: true })
  await openStory(page, uuid)
  const content = page.getByTestId('UniversalHtmlEmbedWebView').contentFrame()
  await content.getByText('Answer').click()
  // Wait until the form has gone before the reply changes. Otherwise the first request could still
  // get the good reply, and nothing would have to be sent again.
  await expect(content.getByText('Answer')).toBeHidden()
  await services.faults({ path: '/quiz', body: 'Question 2' })
  // The test does not press "Answer" a second time, so leaving and returning must cause the new
  // request.
  await leaveFor(page, 1)
  await expect(content.getByText('Question 2')).toBeVisible()
})

test('links in a story are reported; links in posts and links for a new window open outside the app, once; intent links do nothing', async ({
  page,
  services,
}) => {
  // Encoded here for the plugin's query, and once more by `embed` with the whole frame: "/"
  // becomes "%2F" and then "%252F". Both layers must be undone to get the address of the post.
  const address = encodeURIComponent('https://www.facebook.com/ferries/posts/1')
  const { uuid } = await services.addStory({
    title: 'Links',
    html: `<p><a href=" /news/ferries ">All boats</a></p>
      ${embed('facebook', `<iframe src="https://www.facebook.com/plugins/post.php?href=${address}"></iframe>`)}
      <kx-embed data-embed-type="youtube" data-embed-file="https://youtu.be/ferries"></kx-embed>
      ${embed('code', '<a href="intent://scan/#Intent;end">App</a> <a href="tel:+12065550100">Call</a> <a href="https://votes.test/" target="_blank">Results</a>')}`,
  })
  await openStory(page, uuid)
  await page.getByText('All boats').tap()
  // The link has spaces around its address in the markup, but the reported `click_url` must not.
  // Other events and parameters may be present.
  await expect
    .poll(() => listOf(page, 'analytics'))
    .toContainEqual(
      expect.objectContaining({
        event: 'in_content_click',
        params: expect.objectContaining({ click_url: '/news/ferries', screen_type: 'Story' }),
      }),
    )

  // Use the mouse, because Chromium 150 can miss the target of a tap in a frame.
  const post = page.getByTestId('FacebookEmbedWebView').contentFrame().getByText('See the post')
  await post.click()
  await post.click()
  await page.getByTestId('YouTubeEmbedWebView').contentFrame().getByText('ferries from 0 s').click()
  const code = page.getByTestId('UniversalHtmlEmbedWebView').contentFrame()
  await code.getByText('App').click()
  await code.getByText('Call').click()
  await code.getByText('Results').click()
  // The whole list is compared. The post appears once despite two clicks, the short video address
  // has become a watch address, and the intent link is absent.
  await expect
    .poll(() => listOf(page, 'openedUrls'))
    .toEqual([
      'https://www.facebook.com/ferries/posts/1',
      'https://www.youtube.com/watch?v=ferries',
      'tel:+12065550100',
      'https://votes.test/',
    ])
})
