import type { Page } from '@playwright/test'

type Point = { x: number; y: number }
const STEPS = 8

/** Called after each step of a drag. Without this pause, a busy page would merge several steps into one. */
const nextFrame = (page: Page) => page.evaluate(() => new Promise(requestAnimationFrame))

const between = (from: Point, to: Point, share: number): Point => ({
  x: from.x + (to.x - from.x) * share,
  y: from.y + (to.y - from.y) * share,
})

/**
 * Drags one finger from each point in `from` to the point with the same index in `to`. The fingers rest there for
 * `still` milliseconds before they lift.
 */
export async function touch(page: Page, from: Point[], to: Point[], still = 0) {
  const browser = await page.context().newCDPSession(page)
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: Point[]) =>
    browser.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: touchPoints.map((point, id) => ({ ...point, id })),
    })
  await send('touchStart', from)
  for (let step = 1; step <= STEPS; step++) {
    await send(
      'touchMove',
      from.map((start, id) => between(start, to[id]!, step / STEPS)),
    )
    await nextFrame(page)
  }
  if (still) await page.waitForTimeout(still)
  await send('touchEnd', [])
  await browser.detach()
}

export const drag = (page: Page, from: Point, to: Point, still?: number) => touch(page, [from], [to], still)

export async function dragMouse(page: Page, from: Point, to: Point) {
  await page.mouse.move(from.x, from.y)
  await page.mouse.down()
  for (let step = 1; step <= STEPS; step++) {
    const { x, y } = between(from, to, step / STEPS)
    await page.mouse.move(x, y)
    await nextFrame(page)
  }
  await page.mouse.up()
}
