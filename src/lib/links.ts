import { originOf } from './originOf'
import { decodeText } from './urls'

/**
 * Resolves a link against the site's URL. Links in news alerts can also start with the site's host, without a scheme.
 * Returns the link unchanged when it can't be resolved.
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

/** Path, query and fragment of a URL. */
export function getUrlParams(url: string): string {
  // Like browsers, accept web URLs with fewer slashes after the scheme, or with backslashes.
  const absolute = /^(https?:[\\/]*|[a-z][a-z0-9+.-]*:\/\/)[^\\/?#]*/i.exec(url)
  if (absolute) return url.slice(absolute[0].length)
  return url.replace(HOST_NAME, '').replace(/^qa./, '')
}

/** Whether both URLs have the same scheme, host and port. */
export function isOnSite(url: string, base: string): boolean {
  const origin = originOf(url)
  return origin !== undefined && origin === originOf(base)
}

/** Whether the URL leads to a document. Android's web view cannot display documents, it only downloads them. */
export const isDocument = (url: string): boolean =>
  /\.(pdf|docx?|xlsx?|pptx?|csv|zip)$/i.test(new URL(url).pathname)

const pathSegments = (url: string) =>
  getUrlParams(url)
    .replace(/[?#].*$/s, '')
    .split('/')
    .filter(Boolean)

/** Last path segment of a story's URL. The content service identifies the story by this slug. */
export const getStorySlug = (url: string): string => pathSegments(url).at(-1) ?? ''

/** Path of a story's section: the story's URL path without the slug. */
export const getStorySection = (url: string): string => `/${pathSegments(url).slice(0, -1).join('/')}`

/** Section path for ad requests: like `getStorySection`, but empty for stories at the site's root. */
export const getStoryBasePath = (url: string): string => getStorySection(url).replace(/^\/$/, '')

/** Title of a list screen that was opened by a link: the URL's last path segment, with spaces instead of hyphens. */
export const getFeedlistHeader = (url: string): string => decodeText(getStorySlug(url)).replaceAll('-', ' ')
