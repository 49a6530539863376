const REFUSED_SCHEMES = ['javascript:', 'data:', 'blob:', 'file:']

/**
 * Parses a URL, ignoring spaces around it. Throws for relative URLs and for schemes that could run scripts or open
 * files.
 */
export function parseSafeUrl(url: string): URL {
  const parsed = new URL(url)
  if (!REFUSED_SCHEMES.includes(parsed.protocol)) return parsed
  throw new Error(`Cannot open an address of "${parsed.protocol}"`)
}
