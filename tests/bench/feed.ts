import { mkdtemp, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { chromium, type BrowserContext, type Page } from '@playwright/test'
import { startLocalServices } from '../../local-services/server'
import config from '../../playwright.config'
import { collectRows, collectStyles, scrollToEnd } from './inPage'

/**
 * How much work the feed is for the browser: a section of some 300 stories, scrolled from top to end in turns
 * with the same rows as a plain HTML list. `npm run bench` builds the app first.
 */
const ROUNDS = 5

/** All news in one section, which comes in a few pages. */
const FLAGS = {
  topNavBar: { sections: [{ path: '/news', section: '/news', title: 'News' }] },
  teaserConfig: { limit: 100, adInterval: 5, adStartOffset: 4, nativeAdInterval: 0, nativeAdStartOffset: 1 },
}

type Cost = { task: number; script: number; heap: number }

/** The first time through also loads the pages and the pictures. */
async function openAndScroll(context: BrowserContext, url: string): Promise<Page> {
  const page = await context.newPage()
  await page.goto(url, { waitUntil: 'domcontentloaded' })
  await page.getByTestId('Newsfeed/feed-list').waitFor()
  await page.evaluate(scrollToEnd)
  await page.waitForTimeout(2000)
  return page
}

async function measure(page: Page): Promise<Cost> {
  await page.bringToFront()
  const inspector = await page.context().newCDPSession(page)
  await inspector.send('Performance.enable', { timeDomain: 'threadTicks' })
  const read = async () => {
    const { metrics } = await inspector.send('Performance.getMetrics')
    return Object.fromEntries(metrics.map(({ name, value }) => [name, value]))
  }
  const before = await read()
  await page.evaluate(scrollToEnd)
  const after = await read()
  await inspector.send('HeapProfiler.collectGarbage')
  const { JSHeapUsedSize } = await read()
  await inspector.detach()
  return {
    task: after.TaskDuration! - before.TaskDuration!,
    script: after.ScriptDuration! - before.ScriptDuration!,
    heap: JSHeapUsedSize! / 1e6,
  }
}

const tell = (name: string, { task, script, heap }: Cost) =>
  console.log(
    `  ${name}: main thread ${task.toFixed(2)} s, script ${script.toFixed(2)} s, heap ${heap.toFixed(1)} MB`,
  )

async function compare(context: BrowserContext, url: string, plainFile: string) {
  const feed = await openAndScroll(context, url)
  const rows = await feed.evaluate(collectRows)
  const styles = await feed.evaluate(collectStyles)
  await writeFile(
    plainFile,
    `<!doctype html><meta name="viewport" content="width=device-width"><style>${styles}</style>
    <div data-testid="Newsfeed/feed-list" style="height: 654px; overflow-y: auto">${rows.join('\n')}</div>`,
  )
  const plain = await openAndScroll(context, `${url}/kit/plain.html`)

  const costs: { feed: Cost; plain: Cost }[] = []
  for (let round = 1; round <= ROUNDS; round++) {
    const cost = { feed: await measure(feed), plain: await measure(plain) }
    costs.push(cost)
    console.log(`Round ${round}, ${rows.length} rows`)
    tell('feed ', cost.feed)
    tell('plain', cost.plain)
  }
  const ratios = costs.map((cost) => cost.feed.task / cost.plain.task).toSorted((a, b) => a - b)
  console.log(`The feed takes ${ratios[Math.floor(ROUNDS / 2)]!.toFixed(2)} times the plain list's time.`)
}

async function main() {
  const folder = await mkdtemp(join(tmpdir(), 'bench-'))
  const services = await startLocalServices({
    port: 0,
    appFolder: process.env.APP_FOLDER ?? 'dist/web',
    kitFolder: folder,
  })
  const { launchOptions, viewport, deviceScaleFactor, hasTouch, isMobile } = config.use!
  const browser = await chromium.launch(launchOptions)
  try {
    await fetch(`${services.url}/control/flags`, { method: 'POST', body: JSON.stringify(FLAGS) })
    const context = await browser.newContext({ viewport, deviceScaleFactor, hasTouch, isMobile })
    await compare(context, services.url, join(folder, 'plain.html'))
  } finally {
    await browser.close()
    await services.close()
    await rm(folder, { recursive: true })
  }
}

void main()
