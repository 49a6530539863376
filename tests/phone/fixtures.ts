import { expect, test as base } from '../fixtures'
import { faultsOf } from './checks'
import { startPhone, type Phone } from './phone'
import type { Wanted } from './reader'

/** A busy machine draws late. */
const LIMIT = { timeout: 30_000 }
const softly = expect.configure({ soft: true })

/** The phone in a reader's hand: each step waits until it can be done. */
function readerOf(phone: Phone) {
  const until = (what: string, isDone: () => boolean) =>
    expect.poll(isDone, { message: what, ...LIMIT }).toBe(true)
  return {
    ...phone,
    press: (wanted: Wanted) => until(`press ${wanted}`, () => phone.press(wanted)),
    type: (field: Wanted, text: string) => until(`type into ${field}`, () => phone.type(field, text)),
    scroll: (list: Wanted, points: number) => until(`scroll ${list}`, () => phone.scroll(list, points)),
    answerDialog: (label: string) => until(`answer ${label}`, () => phone.answerDialog(label)),
    /** Waits for what tells that a screen is open. All on it must then be there for a reader. */
    async sees(wanted: Wanted) {
      await until(`see ${wanted}`, () => phone.find(wanted) !== undefined)
      await softly.poll(() => faultsOf(phone.screen), { message: `on the screen with ${wanted}` }).toEqual([])
    },
    isGone: (wanted: Wanted) => until(`${wanted} is gone`, () => phone.find(wanted) === undefined),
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
