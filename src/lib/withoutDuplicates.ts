/** Keeps only the first item with each `uuid`. */
export function withoutDuplicates<Item extends { uuid: string }>(items: Item[]): Item[] {
  const seen = new Set<string>()
  return items.filter(({ uuid }) => !seen.has(uuid) && seen.add(uuid))
}
