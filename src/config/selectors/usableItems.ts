import { like } from '@/lib/kinds'

type Rules<Item> = {
  /** Texts by which the app tells the items apart. */
  unique: (keyof Item)[]
  /** What else it cannot do without. */
  required: (keyof Item)[]
}

/** The served items that can be shown, without those that repeat another; the defaults if none is left. */
export function usableItems<Item extends object>(
  served: Item[] = [],
  byDefault: Item[],
  { unique, required }: Rules<Item>,
): Item[] {
  const isUsable = (item: Item) =>
    [...unique, ...required].every((field) => {
      const value = item[field]
      return typeof value === 'string' ? value.trim() !== '' : value !== undefined
    })
  const usable = (like(byDefault)(served) ?? [])
    .filter(isUsable)
    .filter((item, at, others) =>
      others.slice(0, at).every((earlier) => unique.every((field) => earlier[field] !== item[field])),
    )
  return usable.length > 0 ? usable : byDefault
}
