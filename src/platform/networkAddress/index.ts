import { localAddress } from '../localServices/localAddress'

/** Of a site, whose name ends in letters: a developer's own computer has a port, and often only a number. */
const siteAddress = /^(?:https?:)?\/\/([^/?#:]+\.[a-z][\w-]*)(?::80)?(?=[/?#]|$)/i

/**
 * With https, as browsers do it by themselves. A phone refuses plain http, with which services still name some of
 * their films, pictures and pages.
 */
export const secureAddress = (url: string) => url.replace(siteAddress, 'https://$1')

/** Where a phone asks for what lies at an address. */
export const networkAddress = (url: string) => localAddress(secureAddress(url))

/** A page's text that loads its files from there. */
export const networkPage = (html: string) =>
  html.replace(/(\ssrc=["']?)([^\s"'>]+)/gi, (_, start: string, url: string) => start + networkAddress(url))
