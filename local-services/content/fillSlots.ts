import type { Random } from '../random'
import { slots } from './places'

/**
 * Gives a function that fills the slots of one story's texts. A slot keeps its word for the whole story;
 * {person} and {person2} are two different people.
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
      /\{([a-z]+)(\d?)(?::(\d+)-(\d+))?\}/g,
      (slot, name: string, nth: string, low: string, high: string) => {
        if (!filled.has(slot)) {
          const value = low
            ? random.between(Number(low), Number(high)).toString()
            : word(name, Number(nth || 1))
          filled.set(slot, value)
        }
        return filled.get(slot)!
      },
    )
}

/** A text that starts with a filled slot such as "the Cannery District" still starts with a capital. */
export const capitalized = (text: string) => text.charAt(0).toUpperCase() + text.slice(1)
