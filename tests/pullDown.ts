import type { Locator, Page } from '@playwright/test'

type Point = { x: number; y: number }

/** Draws a finger over the screen. */
export async function drag(page: Page, from: Point, to: Point) {
  const finger = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Point[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints })

  await touch('touchStart', from)
  for (let part = 0.1; part < 1.05; part += 0.1) {
    await touch('touchMove', { x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part })
  }
  await touch('touchEnd')
  await finger.detach()
}

/** Pulls the content down with a finger, from the top of the element. */
export async function pullDown(element: Locator, distance: number) {
  const box = await element.boundingBox()
  if (!box) throw new Error('Nothing to pull')
  const top = { x: box.x + box.width / 2, y: box.y + 20 }
  await drag(element.page(), top, { ...top, y: top.y + distance })
}
