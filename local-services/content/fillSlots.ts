import type { Random } from '../random'
import { slots } from './places'

/**
 * Returns a function that fills the slots in the texts of one story. A slot has the same value in the whole story;
 * {person} and {person2} are different people. Values such as "the Cannery District" are capitalized at the start of a
 * sentence.
 */
export function slotFiller(random: Random): (text: string) => string {
  const filled = new Map<string, string>()
  const shuffled = new Map<string, string[]>()

  const word = (name: string, nth: number) => {
    if (!shuffled.has(name)) shuffled.set(name, random.shuffle(slots[name] ?? []))
    return shuffled.get(name)![nth - 1] ?? `{${name}}`
  }

  return (text) =>
    text.replace(
      /(^|[.!?] )?(\{([a-z]+)(\d?)(?::(\d+)-(\d+))?\})/g,
      (_, start: string | undefined, slot: string, name: string, nth: string, low: string, high: string) => {
        if (!filled.has(slot)) {
          const value = low
            ? random.between(Number(low), Number(high)).toString()
            : word(name, Number(nth || 1))
          filled.set(slot, value)
        }
        const value = filled.get(slot)!
        return start === undefined ? value : start + value.charAt(0).toUpperCase() + value.slice(1)
      },
    )
}
