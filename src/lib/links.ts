/**
 * An absolute URL as it is; anything else joined to the base by exactly one "/".
 * Alerts also carry links that begin with the site's host, without a scheme.
 */
export function ensureFullUrl(url: string, base: string): string {
  if (/^[a-z]+:/i.test(url)) return url
  if (isOnSite(`https://${url}`, base)) return `https://${url}`
  if (base.endsWith('/') && url.startsWith('/')) return base + url.slice(1)
  return url.startsWith('/') || base.endsWith('/') ? base + url : `${base}/${url}`
}

/** A web address as it is; anything else is taken for a path of the site. */
export const resolveSiteUrl = (url: string, site: string): string =>
  /^https?:\/\//i.test(url) ? url : ensureFullUrl(`/${url.replace(/^\/+/, '')}`, site)

const HOST_NAME = /[a-z0-9][a-z0-9-]{1,61}[a-z0-9](\.[a-z]{2,})+/i

/** What follows the host (and port) of an address: path, query and fragment. */
export function getUrlParams(url: string): string {
  const absolute = /^[a-z][a-z0-9+.-]*:\/\/[^/?#]*/i.exec(url)
  if (absolute) return url.slice(absolute[0].length)
  return url.replace(HOST_NAME, '').replace(/^qa./, '')
}

/** A readable title for the list behind a link: the words of its last path segment. */
export function getFeedlistHeader(url: string): string {
  return url
    .replace('/', '')
    .replace(/.{0,60}\//, '')
    .replaceAll('-', ' ')
}

/**
 * True when the URL lies on the site: it begins with the base, and the host ends there.
 * ("https://BASE.other.example" and "https://BASE@other.example" begin with it, too.)
 */
export function isOnSite(url: string, base: string): boolean {
  return url.startsWith(base) && (base.endsWith('/') || /^($|[/?#])/.test(url.slice(base.length)))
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
