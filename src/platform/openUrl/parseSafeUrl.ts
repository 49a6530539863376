const REFUSED_SCHEMES = ['javascript:', 'data:', 'blob:', 'file:']

/**
 * Parses a URL and ignores surrounding spaces. Throws for relative URLs, and for schemes that would run or show foreign
 * content.
 */
export function parseSafeUrl(url: string): URL {
  const address = new URL(url)
  if (!REFUSED_SCHEMES.includes(address.protocol)) return address
  throw new Error(`Cannot open an address of "${address.protocol}"`)
}
