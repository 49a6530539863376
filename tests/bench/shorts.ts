import { drag } from '../touch'
import { measureInBrowser } from './measureInBrowser'
import { watchPages } from './inPage'

const SHORTS = 200
/** Short at which memory is first measured. Earlier, the lists of stories and the first images are still loading. */
const FIRST_MEASURED_SHORT = 20

/** Swipes through many story shorts without a pause, and logs how much memory the app uses afterwards. */
void measureInBrowser({}, async (context, url) => {
  await context.addInitScript(() => {
    localStorage['@settings/STORY_SHORTS_ONBOARDING_SEEN'] = 'true'
  })
  const page = await context.newPage()
  await page.goto(url)
  await page.getByTestId('Newsfeed/feed-list').first().waitFor()
  await page.evaluate(() =>
    window.platform!.send('openRoute', { name: 'Shorts', params: { section: '/news' } }),
  )
  await page.getByTestId('shorts-pager').waitFor()
  const watch = await page.evaluateHandle(watchPages, 'shorts-pager')

  const inspector = await context.newCDPSession(page)
  const swipeTo = async (goal: number) => {
    while ((await watch.evaluate(({ short }) => short)) < goal)
      await drag(page, { x: 190, y: 780 }, { x: 190, y: 120 })
    await inspector.send('HeapProfiler.collectGarbage')
    const { usedSize } = await inspector.send('Runtime.getHeapUsage')
    const { frames, blankFrames } = await watch.jsonValue()
    console.log(`short ${goal}: heap ${(usedSize / 1e6).toFixed(1)} MB`)
    console.log(`  of ${frames} frames so far, ${blankFrames} showed a page without its content`)
  }
  await swipeTo(FIRST_MEASURED_SHORT)
  await swipeTo(SHORTS)
})
