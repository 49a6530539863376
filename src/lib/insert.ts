type InsertOptions = {
  /** Number of list items before the first inserted item. */
  startOffset: number
  /** Whether an inserted item may be the last item. */
  insertAtEnd: boolean
}

/**
 * Returns a copy of the list with additional items: one after the first `startOffset` list items, then one after every
 * `interval` list items. `create` receives the index of the additional item.
 */
export function insert<Item>(
  list: readonly Item[],
  create: (nth: number) => Item,
  interval: number,
  { startOffset, insertAtEnd }: InsertOptions,
): Item[] {
  if (interval <= 0) return [...list]
  const last = insertAtEnd ? list.length : list.length - 1
  const result: Item[] = []
  let nth = 0
  for (let index = 0; index <= list.length; index++) {
    if (index === startOffset + nth * interval && index <= last) result.push(create(nth++))
    if (index < list.length) result.push(list[index]!)
  }
  return result
}
