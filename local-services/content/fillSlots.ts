import type { Random } from '../random'
import { slots } from './places'

/**
 * Gives a function that fills the slots of one story's texts. A slot keeps its word for the whole story;
 * {person} and {person2} are two different people. At the start of a sentence "the Cannery District" gets
 * its capital.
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
