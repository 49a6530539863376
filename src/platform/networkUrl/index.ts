import { toLocalUrl } from '../localServices/localUrl'

/** Matches URLs of public sites. IP addresses, and ports other than 80, belong to a developer's computer. */
const siteUrl = /^(?:https?:)?\/\/([^/?#:]+\.[a-z][\w-]*)(?::80)?(?=[/?#]|$)/i

/**
 * Replaces http with https, as browsers do by themselves. Android refuses http, but services still send http URLs for
 * some videos, images and pages.
 */
export const toHttps = (url: string) => url.replace(siteUrl, 'https://$1')

/** Converts a URL to the one that Android should load: with https or, in development, on the local services. */
export const toNetworkUrl = (url: string) => toLocalUrl(toHttps(url))

/** Converts the `src` URLs in an HTML page with `toNetworkUrl`. */
export const withNetworkUrls = (html: string) =>
  html.replace(/(\ssrc=["']?)([^\s"'>]+)/gi, (_, start: string, url: string) => start + toNetworkUrl(url))
