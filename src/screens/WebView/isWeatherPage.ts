import { constructStationUrl, selectBaseSiteUrl, selectSiteSlug } from '@/config'
import { getUrlParams, isOnSite } from '@/lib/links'

/** Whether the URL is below `/weather/` on the station's site, such as the cameras or the list of closed schools. */
export function isWeatherPage(url: string): boolean {
  const siteBase = selectBaseSiteUrl() ?? ''
  // The URL of the station's website has no "www.".
  const sites = [siteBase, constructStationUrl(selectSiteSlug() ?? '', siteBase)]
  return /^\/weather\/[^?#]/.test(getUrlParams(url)) && sites.some((site) => isOnSite(url, site))
}
