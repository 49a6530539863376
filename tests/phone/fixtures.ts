import { setTimeout as wait } from 'node:timers/promises'
import { expect, test as base } from '../fixtures'
import { faultsOf } from './checks'
import { startPhone, type Phone } from './phone'
import type { Wanted } from './reader'

/** A busy machine draws late. */
const LIMIT = { timeout: 60_000 }
const softly = expect.configure({ soft: true })

/** The phone in a reader's hand: each step waits until it can be done. */
function readerOf(phone: Phone) {
  const until = (what: string, act: () => string) =>
    expect.poll(act, { message: what, ...LIMIT }).toBe('done')
  const isShown = (wanted: Wanted) => (phone.find(wanted) ? 'there' : 'not there')
  return {
    ...phone,
    async press(wanted: Wanted) {
      await until(`press ${wanted}`, () => phone.press(wanted))
      // Another press at this place would count as the second half of a double tap.
      await wait(500)
    },
    type: (field: Wanted, text: string) => until(`type into ${field}`, () => phone.type(field, text)),
    scroll: (list: Wanted, points: number) => until(`scroll ${list}`, () => phone.scroll(list, points)),
    sendComment: () => until('send a comment', phone.sendComment),
    answerDialog: (label: string) => until(`answer ${label}`, () => phone.answerDialog(label)),
    /** Waits for what tells that a screen is open. All on it must then be there for a reader. */
    async sees(wanted: Wanted) {
      await expect.poll(() => isShown(wanted), { message: `see ${wanted}`, ...LIMIT }).toBe('there')
      await softly.poll(() => faultsOf(phone.screen), { message: `on the screen with ${wanted}` }).toEqual([])
    },
    misses: (wanted: Wanted) =>
      expect.poll(() => isShown(wanted), { message: `miss ${wanted}`, ...LIMIT }).toBe('not there'),
  }
}

export const test = base.extend<{ reader: ReturnType<typeof readerOf> }>({
  reader: async ({ services, colorScheme }, provide) => {
    const phone = await startPhone(services.url, colorScheme === 'dark' ? 'dark' : 'light')
    await provide(readerOf(phone))
    phone.stop()
    expect([...phone.faults]).toEqual([])
  },
})
