/** Adds a timestamp to the URL of a changing image. Android would otherwise show the cached image. */
export const markWithTime = (address: string, time: number) =>
  `${address}${address.includes('?') ? '&' : '?'}t=${time}`
