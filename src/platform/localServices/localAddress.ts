import { hosts } from '@stations/hosts'
import { getManifest } from '../manifest'

const hostsOfServices = Object.values(hosts).flatMap(
  (address) => /^https:\/\/([^/]+)/.exec(address)?.[1] ?? [],
)

/** Those for which the local services answer, as the source of a RegExp. */
export const localHosts = [
  '(?:[\\w-]+\\.)+example',
  // The demo station's site, to which stories link in every build, and that of the built station.
  `(?:[\\w-]+\\.)*(?:example\\.com|${getManifest()?.extra?.siteSlug}\\.\\w+)`,
  ...hostsOfServices.filter((host) => !host.endsWith('.example')).map((host) => host.replaceAll('.', '\\.')),
].join('|')
const outside = new RegExp(`^https://(${localHosts})(?=[/?#]|$)`)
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
