const hosts = [
  '(?:[\\w-]+\\.)+example',
  '(?:[\\w-]+\\.)*example\\.com',
  // Their scripts draw the social posts of stories.
  'connect\\.facebook\\.net',
  'platform\\.twitter\\.com',
  'www\\.(?:instagram|youtube)\\.com',
  '(?:embed|panels)\\.tagboard\\.com',
].join('|')
const outside = new RegExp(`^https://(${hosts})(?=[/?#]|$)`)
const outsideFiles = new RegExp(`(\\ssrc=["']?)(https:)?//(${hosts})(?=[/?#"'])`, 'g')
const inside = () => `${location.origin}/services/`

/**
 * Where the local services answer for an outside address; other addresses stay as they are, and so do
 * all in a build without local services. On a phone `location` is where the app's code came from.
 */
export const localAddress = (url: string): string =>
  process.env.EXPO_PUBLIC_LOCAL_SERVICES ? url.replace(outside, (_, host) => inside() + host) : url

/** A page's text with the files that it loads from the local services. */
export const localPage = (html: string): string =>
  process.env.EXPO_PUBLIC_LOCAL_SERVICES
    ? html.replace(outsideFiles, (_, start, _scheme, host) => start + inside() + host)
    : html

/** The outside address for which a local one stands. */
export const outsideAddress = (url: string): string =>
  process.env.EXPO_PUBLIC_LOCAL_SERVICES && url.startsWith(inside())
    ? `https://${url.slice(inside().length)}`
    : url
