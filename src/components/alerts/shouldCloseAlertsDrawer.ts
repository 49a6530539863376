import { selectBaseSiteUrl } from '@/config'
import { ensureFullUrl, getUrlParams, isOnSite } from '@/lib/links'

const COVERED_TABS = /^(\/(watch|live).*|(\/news)?\/weather|\/weather\?.*)$/is

/** Whether the link opens the Watch or Weather tab, which the open drawer of urgent alerts would cover. */
export function shouldCloseAlertsDrawer(link: string): boolean {
  const siteBase = selectBaseSiteUrl() ?? ''
  const url = ensureFullUrl(link, siteBase)
  return isOnSite(url, siteBase) && COVERED_TABS.test(getUrlParams(url).replace(/\/$/, ''))
}
