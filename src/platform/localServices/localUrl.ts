import { hosts } from '@stations/hosts'
import { getManifest } from '../manifest'

const hostsOfServices = Object.values(hosts).flatMap((url) => /^https:\/\/([^/]+)/.exec(url)?.[1] ?? [])

/** Hosts that the local services replace, as a pattern for `new RegExp`. */
export const localHosts = [
  '(?:[\\w-]+\\.)+example',
  // Sites of this build's station and of the demo station, because some stories link to the demo station's site.
  `(?:[\\w-]+\\.)*(?:example\\.com|${getManifest()?.extra?.siteSlug}\\.\\w+)`,
  ...hostsOfServices.filter((host) => !host.endsWith('.example')).map((host) => host.replaceAll('.', '\\.')),
].join('|')
const outside = new RegExp(`^https://(${localHosts})(?=[/?#]|$)`)
/** Base URL of the local services. On Android, `location` is the URL that the app's code was loaded from. */
const inside = () => `${location.origin}/services/`

/**
 * Converts the URL of an outside service to its URL on the local services. Returns all other URLs unchanged. In a build
 * without local services, returns every URL unchanged.
 */
export const toLocalUrl = (url: string): string =>
  process.env.EXPO_PUBLIC_LOCAL_SERVICES ? url.replace(outside, (_, host) => inside() + host) : url

/** Converts a URL on the local services back to the outside URL. */
export const toOutsideUrl = (url: string): string =>
  process.env.EXPO_PUBLIC_LOCAL_SERVICES && url.startsWith(inside())
    ? `https://${url.slice(inside().length)}`
    : url
