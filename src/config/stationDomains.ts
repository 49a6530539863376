/** Site slugs of the stations whose website has the domain ".tv". All others have ".com". */
export const stationsWithTV = ['kzqdexample', 'wjqvexample', 'wzkqexample']

export const stationContainsTV = (siteSlug: string) => stationsWithTV.includes(siteSlug.toLowerCase())

export const getTopLevelDomain = (siteSlug: string) => (stationContainsTV(siteSlug) ? '.tv' : '.com')

/** Origin of a station's website. */
export const constructDomainName = (siteSlug: string) => `https://${siteSlug}${getTopLevelDomain(siteSlug)}`

/** Test environments. All other subdomains belong to production. */
export const Subdomain = { QA: 'qa', INT: 'int' } as const

/**
 * Returns the part that identifies the environment, such as "qa" or "www", from a URL of the content service or of a
 * station's website.
 */
export function getSubdomain(url: string | undefined): string | undefined {
  if (url?.includes('mobileapi')) return url.split('.')[1]?.split('-')[0]
  return url?.match(/^https:\/\/([^.]*)/)?.[1]
}

/** Prefix for host names in the environment of `url`, such as "qa.". Empty for production. */
export function environmentPrefix(url: string | undefined): string {
  const environment = getSubdomain(url)
  return environment === Subdomain.QA || environment === Subdomain.INT ? `${environment}.` : ''
}

/** URL of a station's website in the environment of `baseSiteUrl`. */
export const constructStationUrl = (siteSlug: string, baseSiteUrl: string | undefined) =>
  `https://${environmentPrefix(baseSiteUrl)}${siteSlug}${getTopLevelDomain(siteSlug)}`
