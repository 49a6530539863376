/** Web slugs of the stations whose site lives under ".tv"; all others live under ".com". */
export const stationsWithTV = ['kzqdexample', 'wjqvexample', 'wzkqexample']

export const stationContainsTV = (siteSlug: string) => stationsWithTV.includes(siteSlug.toLowerCase())

export const getTopLevelDomain = (siteSlug: string) => (stationContainsTV(siteSlug) ? '.tv' : '.com')

/** The origin of a station's web site. */
export const constructDomainName = (siteSlug: string) => `https://${siteSlug}${getTopLevelDomain(siteSlug)}`

/** The test environments; any other word means production. */
export const Subdomain = { QA: 'qa', INT: 'int' } as const

/** The environment that a URL of the content service or of a station's site belongs to. */
export function getSubdomain(url: string | undefined): string | undefined {
  if (url?.includes('mobileapi')) return url.split('.')[1]?.split('-')[0]
  return url?.match(/^https:\/\/([^.]*)/)?.[1]
}

/** What host names of the URL's environment begin with. */
export function environmentPrefix(url: string | undefined): string {
  const environment = getSubdomain(url)
  return environment === Subdomain.QA || environment === Subdomain.INT ? `${environment}.` : ''
}

/** The station's web site in the environment of `baseSiteUrl`. */
export const constructStationUrl = (siteSlug: string, baseSiteUrl: string | undefined) =>
  `https://${environmentPrefix(baseSiteUrl)}${siteSlug}${getTopLevelDomain(siteSlug)}`
