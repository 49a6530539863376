import type { Page } from '@playwright/test'

type Point = { x: number; y: number }
const STEPS = 8

/**
 * Puts a finger on each point of `from` and moves it to its point of `to`, as a hand does. Before it lets go it may
 * stand `still` for so many milliseconds.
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
    const along = (start: number, end: number) => start + ((end - start) * step) / STEPS
    await send(
      'touchMove',
      from.map(({ x, y }, id) => ({ x: along(x, to[id]!.x), y: along(y, to[id]!.y) })),
    )
    await page.waitForTimeout(16)
  }
  if (still) await page.waitForTimeout(still)
  await send('touchEnd', [])
  await browser.detach()
}

/** Draws one finger over the screen. */
export const drag = (page: Page, from: Point, to: Point, still?: number) => touch(page, [from], [to], still)
