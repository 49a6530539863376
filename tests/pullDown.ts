import type { Locator } from '@playwright/test'

/** Pulls the content down with a finger, from the top of the element. */
export async function pullDown(element: Locator, distance: number) {
  const page = element.page()
  const box = await element.boundingBox()
  if (!box) throw new Error('Nothing to pull')
  const finger = await page.context().newCDPSession(page)
  const x = box.x + box.width / 2
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x, y }] })

  const top = box.y + 20
  await touch('touchStart', top)
  for (let step = 1; step <= 10; step++) await touch('touchMove', top + (distance * step) / 10)
  await touch('touchEnd')
  await finger.detach()
}
