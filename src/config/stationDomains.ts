/** Web slugs of the stations whose site lives under ".tv"; all others live under ".com". */
export const stationsWithTV = ['kzqdexample', 'wjqvexample', 'wzkqexample']

export const stationContainsTV = (siteSlug: string) => stationsWithTV.includes(siteSlug.toLowerCase())

export const getTopLevelDomain = (siteSlug: string) => (stationContainsTV(siteSlug) ? '.tv' : '.com')

/** The origin of a station's web site. */
export const constructDomainName = (siteSlug: string) => `https://${siteSlug}${getTopLevelDomain(siteSlug)}`
