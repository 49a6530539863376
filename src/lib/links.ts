import { originOf } from './originOf'
import { decodeText } from './urls'

/**
 * The address that a link means: a full one as it is, anything else as a browser reads it on the site. What is neither
 * comes back as it is. Alerts also carry links that begin with the site's host, without a scheme.
 */
export function ensureFullUrl(link: string, site: string): string {
  const url = link.trim()
  if (originOf(url)) return url
  const beginsWithHost = isOnSite(`https://${url}`, site)
  try {
    return new URL(beginsWithHost ? `https://${url}` : url, site).href
  } catch {
    return url
  }
}

const HOST_NAME = /[a-z0-9][a-z0-9-]{1,61}[a-z0-9](\.[a-z]{2,})+/i

/** What follows the host (and port) of an address: path, query and fragment. */
export function getUrlParams(url: string): string {
  // As browsers read it, a web address may begin with fewer slashes, or with "\\" for "/".
  const absolute = /^(https?:[\\/]*|[a-z][a-z0-9+.-]*:\/\/)[^\\/?#]*/i.exec(url)
  if (absolute) return url.slice(absolute[0].length)
  return url.replace(HOST_NAME, '').replace(/^qa./, '')
}

/** True when both have the same scheme, host and port. */
export function isOnSite(url: string, base: string): boolean {
  const origin = originOf(url)
  return origin !== undefined && origin === originOf(base)
}

const pathSegments = (url: string) =>
  getUrlParams(url)
    .replace(/[?#].*$/s, '')
    .split('/')
    .filter(Boolean)

/** The last path segment of a story's address, by which the content service knows the story. */
export const getStorySlug = (url: string): string => pathSegments(url).at(-1) ?? ''

/** The path of the section in which a story's address places it. */
export const getStorySection = (url: string): string => `/${pathSegments(url).slice(0, -1).join('/')}`

/** That path, as ads are told: empty at the site's root. */
export const getStoryBasePath = (url: string): string => getStorySection(url).replace(/^\/$/, '')

/** A readable title for the list behind a link: the words of its last path segment. */
export const getFeedlistHeader = (url: string): string => decodeText(getStorySlug(url)).replaceAll('-', ' ')
