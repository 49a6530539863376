function partsOf(version: string): number[] {
  if (!/^\d+(\.\d+)*$/.test(version)) throw new Error(`Not a version: "${version}"`)
  return version.split('.').map(Number)
}

/** Compares dotted version numbers. Missing parts count as 0. Throws when a string is not a version number. */
export function compareVersion(first: string, second: string): -1 | 0 | 1 {
  const [a, b] = [partsOf(first), partsOf(second)]
  for (let at = 0; at < Math.max(a.length, b.length); at += 1) {
    const difference = (a[at] ?? 0) - (b[at] ?? 0)
    if (difference !== 0) return difference < 0 ? -1 : 1
  }
  return 0
}
