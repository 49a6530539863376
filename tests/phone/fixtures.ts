import { setTimeout as wait } from 'node:timers/promises'
import { expect, test as base } from '../fixtures'
import { faultsOf } from './checks'
import { startPhone, type Phone } from './phone'
import type { ViewQuery } from './reader'

/** On a busy machine, screens render late. */
const LIMIT = { timeout: 60_000 }
const softly = expect.configure({ soft: true })

/** Adds actions to the simulated phone that wait until a reader could perform them. */
function readerOf(phone: Phone) {
  const until = (what: string, act: () => string) =>
    expect.poll(act, { message: what, ...LIMIT }).toBe('done')
  const isShown = (wanted: ViewQuery) => (phone.find(wanted) ? 'there' : 'not there')
  return {
    ...phone,
    async press(wanted: ViewQuery) {
      await until(`press ${wanted}`, () => phone.press(wanted))
      // Another press at the same place right after this one would count as a double tap.
      await wait(500)
    },
    type: (field: ViewQuery, text: string) => until(`type into ${field}`, () => phone.type(field, text)),
    scroll: (list: ViewQuery, points: number) => until(`scroll ${list}`, () => phone.scroll(list, points)),
    sendComment: () => until('send a comment', phone.sendComment),
    answerDialog: (label: string) => until(`answer ${label}`, () => phone.answerDialog(label)),
    /** Sends a message to the app from the web page in this view. */
    postMessage: (page: ViewQuery, message: object) =>
      until(`a message from ${page}`, () => phone.postMessage(page, message)),
    /** Waits until the phone shows the app's notifications, or no longer does. */
    hasNotifications: (expected: boolean) =>
      expect.poll(phone.hasNotifications, { message: 'has notifications', ...LIMIT }).toBe(expected),
    /** Waits until this view is visible, then checks that a reader can see and press everything on the screen. */
    async sees(wanted: ViewQuery) {
      await expect.poll(() => isShown(wanted), { message: `see ${wanted}`, ...LIMIT }).toBe('there')
      await softly.poll(() => faultsOf(phone.screen), { message: `on the screen with ${wanted}` }).toEqual([])
    },
    misses: (wanted: ViewQuery) =>
      expect.poll(() => isShown(wanted), { message: `miss ${wanted}`, ...LIMIT }).toBe('not there'),
  }
}

export const test = base.extend<{ reader: ReturnType<typeof readerOf> }>({
  reader: async ({ services, colorScheme }, provide) => {
    const phone = await startPhone(services.url, colorScheme === 'dark' ? 'dark' : 'light')
    await provide(readerOf(phone))
    for (const [scheme, content] of [
      ['light', 'dark'],
      ['dark', 'light'],
    ] as const) {
      phone.setColorScheme(scheme)
      await expect.poll(phone.statusBarContent, `status bar in ${scheme} mode`).toBe(content)
    }
    phone.stop()
    expect([...phone.faults]).toEqual([])
  },
})
