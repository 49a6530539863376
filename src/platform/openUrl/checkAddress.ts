const REFUSED_SCHEMES = ['javascript:', 'data:', 'blob:', 'file:']

/** Throws for what is no absolute address, and for schemes that would run or show foreign content. */
export function checkAddress(url: string) {
  const { protocol } = new URL(url)
  if (REFUSED_SCHEMES.includes(protocol)) throw new Error(`Cannot open an address of "${protocol}"`)
}
