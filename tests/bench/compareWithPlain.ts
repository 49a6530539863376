import { cp, mkdtemp, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import type { BrowserContext, Page } from '@playwright/test'
import { measureInBrowser } from './measureInBrowser'
import { collectStyles, scrollToEnd } from './inPage'

const ROUNDS = 5

/** Scrollable page of the app that is compared with plain HTML. */
export type Subject = {
  name: string
  /** URL path on the local server, which serves the app and the gallery of components. */
  path: string
  flags?: Record<string, unknown>
  /** Test id of the scroll view. */
  scroller: string
  /** Height of the scroll view, in points. */
  height: number
  /** Returns the markup of the rendered content. Runs in the page, so it can't use imports. */
  collect: () => string
}

type Cost = { task: number; script: number; heap: number }

/** Scrolls to the end once, so that all pages of the list and all images are loaded before the measurements. */
async function openAndScroll(context: BrowserContext, url: string, scroller: string): Promise<Page> {
  const page = await context.newPage()
  await page.goto(url, { waitUntil: 'domcontentloaded' })
  await page.getByTestId(scroller).waitFor()
  await page.evaluate(scrollToEnd, scroller)
  await page.waitForTimeout(2000)
  return page
}

async function measure(page: Page, scroller: string): Promise<Cost> {
  await page.bringToFront()
  const inspector = await page.context().newCDPSession(page)
  await inspector.send('Performance.enable', { timeDomain: 'threadTicks' })
  const read = async () => {
    const { metrics } = await inspector.send('Performance.getMetrics')
    return Object.fromEntries(metrics.map(({ name, value }) => [name, value]))
  }
  const before = await read()
  await page.evaluate(scrollToEnd, scroller)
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

const logCost = (name: string, { task, script, heap }: Cost) =>
  console.log(
    `  ${name}: main thread ${task.toFixed(2)} s, script ${script.toFixed(2)} s, heap ${heap.toFixed(1)} MB`,
  )

async function compare(context: BrowserContext, url: string, plainFile: string, subject: Subject) {
  const { name, path, scroller, height, collect } = subject
  const app = await openAndScroll(context, url + path, scroller)
  const content = await app.evaluate(collect)
  const styles = await app.evaluate(collectStyles)
  await writeFile(
    plainFile,
    `<!doctype html><meta name="viewport" content="width=device-width"><style>${styles}</style>
    <div data-testid="${scroller}" style="height: ${height}px; overflow-y: auto">${content}</div>`,
  )
  const plain = await openAndScroll(context, `${url}/kit/plain.html`, scroller)

  const ratios: number[] = []
  for (let round = 1; round <= ROUNDS; round++) {
    const cost = { app: await measure(app, scroller), plain: await measure(plain, scroller) }
    ratios.push(cost.app.task / cost.plain.task)
    console.log(`${name}, round ${round}`)
    logCost('app  ', cost.app)
    logCost('plain', cost.plain)
  }
  const median = ratios.toSorted((a, b) => a - b)[Math.floor(ROUNDS / 2)]!
  console.log(`The ${name} takes ${median.toFixed(2)} times the plain page's time.`)
}

/**
 * Compares how long the browser's main thread works while a page of the app scrolls, and while the same markup scrolls
 * as plain HTML. Measures the two pages alternately and logs the median ratio.
 */
export async function compareWithPlain(subject: Subject) {
  const folder = await mkdtemp(join(tmpdir(), 'bench-'))
  try {
    await cp(process.env.KIT_FOLDER ?? 'dist/kit', folder, { recursive: true })
    await measureInBrowser({ kitFolder: folder, flags: subject.flags }, (context, url) =>
      compare(context, url, join(folder, 'plain.html'), subject),
    )
  } finally {
    await rm(folder, { recursive: true })
  }
}
