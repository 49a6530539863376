import { like } from '@/lib/kinds'

type Rules<Item> = {
  /** Texts by which the app tells the items apart. */
  unique: (keyof Item)[]
  /** What else it cannot do without. */
  required: (keyof Item)[]
}

/** The served items that hold something of the default's kind in each of these fields. */
export const completeItems = <Item extends object>(
  served: Item[],
  byDefault: Item[],
  required: (keyof Item)[],
): Item[] =>
  (like(byDefault)(served) ?? []).filter((item) =>
    required.every((field) => {
      const value = item[field]
      return typeof value === 'string' ? value.trim() !== '' : value !== undefined
    }),
  )

/** The served items that can be shown, without those that repeat another; the defaults if none is left. */
export function usableItems<Item extends object>(
  served: Item[] = [],
  byDefault: Item[],
  { unique, required }: Rules<Item>,
): Item[] {
  const usable = completeItems(served, byDefault, [...unique, ...required]).filter((item, at, others) =>
    others.slice(0, at).every((earlier) => unique.every((field) => earlier[field] !== item[field])),
  )
  return usable.length > 0 ? usable : byDefault
}
