import { like } from '@/lib/parsers'

type Rules<Item> = {
  /** Fields by which the app identifies the items, so no two items may have the same value. */
  unique: (keyof Item)[]
  /** Other fields that every item needs. */
  required: (keyof Item)[]
}

/**
 * Returns the served items that have all `required` fields. An empty string or a value of another type than in the
 * default counts as missing.
 */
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

/** Returns the served items without incomplete ones and duplicates. If none are left, returns the defaults. */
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
