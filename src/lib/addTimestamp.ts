/** Adds a timestamp to the URL of a changing image. Android would otherwise show the cached image. */
export const addTimestamp = (url: string, time: number) => `${url}${url.includes('?') ? '&' : '?'}t=${time}`
