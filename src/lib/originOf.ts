/** Scheme, host and port of a URL. Undefined for an invalid URL. */
export function originOf(url: string): string | undefined {
  try {
    return new URL(url).origin
  } catch {
    return undefined
  }
}
