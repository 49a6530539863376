/** Leaves out what came before; the first one stays. */
export function withoutRepeats<Item extends { uuid: string }>(items: Item[]): Item[] {
  const seen = new Set<string>()
  return items.filter(({ uuid }) => !seen.has(uuid) && seen.add(uuid))
}
