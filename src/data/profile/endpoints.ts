import { getTopLevelDomain, selectBaseSiteUrl } from '@/config'
import { hosts } from '@stations/hosts'

/** The test environments; any other word means production. */
export const Subdomain = { QA: 'qa', INT: 'int' } as const

export const FIND_ACCOUNT_BY_ID_ENDPOINT = '/findAccountById'
export const UPDATE_USER_ACCOUNT_ENDPOINT = '/updateUserMetaData'
export const CHECK_MERGE_STATUS_ENDPOINT = '/checkMergeStatus'

/** The environment that a URL of the content service or of a station's site belongs to. */
export function getSubdomain(url: string | undefined): string | undefined {
  if (url?.includes('mobileapi')) return url.split('.')[1]?.split('-')[0]
  return url?.match(/^https:\/\/([^.]*)/)?.[1]
}

export function getAuth0BaseUrl(siteSlug: string, baseUrl: string | undefined): string {
  const environment = getSubdomain(baseUrl)
  const prefix = environment === Subdomain.QA || environment === Subdomain.INT ? `${environment}.` : ''
  return `https://${prefix}profile.${siteSlug}${getTopLevelDomain(siteSlug)}/api/auth0`
}

export const getUserAccountDetailsEndpoint = (siteSlug: string, baseUrl: string | undefined) =>
  getAuth0BaseUrl(siteSlug, baseUrl) + FIND_ACCOUNT_BY_ID_ENDPOINT

export const getDeleteUserAccountEndpoint = (
  siteSlug: string,
  baseSiteUrl: string | undefined,
  userId: string,
) => `${getAuth0BaseUrl(siteSlug, baseSiteUrl)}/delete/${encodeURIComponent(userId)}`

export function getChangeUserPasswordEndpoint(baseSiteUrl: string | undefined): string {
  const environment = getSubdomain(baseSiteUrl)
  const isTest = environment === Subdomain.QA || environment === Subdomain.INT
  return `${isTest ? hosts.loginTest : hosts.login}/dbconnections/change_password`
}

/** Where the comment service's sign-on code A is exchanged for code B. */
export function getOpenWebEndpoint(): string {
  const environment = getSubdomain(selectBaseSiteUrl())
  if (environment === Subdomain.INT) return `${hosts.commentsSignOnInt}/auth/codea`
  if (environment === Subdomain.QA) return `${hosts.commentsSignOnQa}/auth/codea`
  return `${hosts.commentsSignOn}/auth/codea`
}
