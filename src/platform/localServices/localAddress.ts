const outside = /^https:\/\/((?:[\w-]+\.)+example|(?:[\w-]+\.)*example\.com|www\.youtube\.com)(?=[/?#]|$)/
const inside = () => `${location.origin}/services/`

/**
 * Where the local services answer for an outside address; other addresses stay as they are, and so do
 * all in a build without local services. On a phone `location` is where the app's code came from.
 */
export const localAddress = (url: string): string =>
  process.env.EXPO_PUBLIC_LOCAL_SERVICES ? url.replace(outside, (_, host) => inside() + host) : url

/** The outside address for which a local one stands. */
export const outsideAddress = (url: string): string =>
  process.env.EXPO_PUBLIC_LOCAL_SERVICES && url.startsWith(inside())
    ? `https://${url.slice(inside().length)}`
    : url
