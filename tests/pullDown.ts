import type { Locator } from '@playwright/test'
import { drag } from './touch'

/** Drags a finger down from the top of the element, as for a refresh. */
export async function pullDown(element: Locator, distance: number) {
  const box = await element.boundingBox()
  if (!box) throw new Error('The element to pull down is not visible')
  const top = { x: box.x + box.width / 2, y: box.y + 20 }
  await drag(element.page(), top, { ...top, y: top.y + distance })
}
