/** Scheme, host and port of an address, or nothing when it cannot be read. */
export function originOf(url: string): string | undefined {
  try {
    return new URL(url).origin
  } catch {
    return undefined
  }
}
