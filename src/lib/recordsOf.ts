/** The records of a served list. What else stands in it is left out; anything but a list counts as an empty one. */
export const recordsOf = <Item extends object>(found: Item[] | null | undefined): Item[] =>
  Array.isArray(found) ? found.filter((item) => typeof item === 'object' && item !== null) : []
