type Rules<Item> = {
  /** Texts by which the app tells the items apart. */
  unique: (keyof Item)[]
  /** Further texts that it needs. */
  required?: (keyof Item)[]
}

/** The served items that can be shown, without those that repeat another's text; the defaults if none is left. */
export function usableItems<Item extends object>(
  served: Item[] = [],
  byDefault: Item[],
  { unique, required = [] }: Rules<Item>,
): Item[] {
  const isText = (value: unknown) => typeof value === 'string' && value.trim() !== ''
  const usable = served
    .filter((item) => [...unique, ...required].every((text) => isText(item[text])))
    .filter((item, at, complete) =>
      complete.slice(0, at).every((earlier) => unique.every((text) => earlier[text] !== item[text])),
    )
  return usable.length > 0 ? usable : byDefault
}
