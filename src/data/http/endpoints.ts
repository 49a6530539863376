import { selectExtra, selectPropertyConfigId, selectPropertyConfigSiteSlug } from '@/config'

/** User-Agent of the app's requests. If undefined, requests have the platform's default User-Agent. */
export const USER_AGENT = selectExtra().userAgent

/** Paths of the content service, relative to its base URL. */
export const SEARCH_ENDPOINT = `/search/${selectPropertyConfigSiteSlug()}`
export const ALERTS_ENDPOINT = `/notifications/${selectPropertyConfigSiteSlug()}`
export const NAVIGATION_ENDPOINT = `/v2/navigation/${selectPropertyConfigSiteSlug()}`
export const VIDEO_STATUS_ENDPOINT = `/videostatus/${selectPropertyConfigId()}`
