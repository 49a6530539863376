/** The address with a time in it: a phone keeps what it has loaded from an address, though the picture there changes. */
export const markWithTime = (address: string, time: number) =>
  `${address}${address.includes('?') ? '&' : '?'}t=${time}`
