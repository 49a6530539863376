/*
 * Builds the URLs of the profile, login and comment sign-on services for the current environment.
 * Profile URLs get their domain from the site slug and only an environment prefix from the base
 * URL.
 */
import { environmentPrefix, getSubdomain, getTopLevelDomain, selectBaseSiteUrl, Subdomain } from '@/config'
import { encodeText } from '@/lib/urls'
import { hosts } from '@stations/hosts'

export const FIND_ACCOUNT_BY_ID_ENDPOINT = '/findAccountById'
export const UPDATE_USER_ACCOUNT_ENDPOINT = '/updateUserMetaData'
export const CHECK_MERGE_STATUS_ENDPOINT = '/checkMergeStatus'

export const getAuth0BaseUrl = (siteSlug: string, baseUrl: string | undefined) =>
  `https://${environmentPrefix(baseUrl)}profile.${siteSlug}${getTopLevelDomain(siteSlug)}/api/auth0`

export const getUserAccountDetailsEndpoint = (siteSlug: string, baseUrl: string | undefined) =>
  getAuth0BaseUrl(siteSlug, baseUrl) + FIND_ACCOUNT_BY_ID_ENDPOINT

/**
 * The id is encoded to stay a single path segment: `auth0|a/../b` becomes `auth0%7Ca%2F..%2Fb`.
 */
export const getDeleteUserAccountEndpoint = (
  siteSlug: string,
  baseSiteUrl: string | undefined,
  userId: string,
) => `${getAuth0BaseUrl(siteSlug, baseSiteUrl)}/delete/${encodeText(userId)}`

export function getChangeUserPasswordEndpoint(baseSiteUrl: string | undefined): string {
  const environment = getSubdomain(baseSiteUrl)
  // QA and INT share one login host, whereas the comment service has a separate host for each.
  const isTest = environment === Subdomain.QA || environment === Subdomain.INT
  return `${isTest ? hosts.loginTest : hosts.login}/dbconnections/change_password`
}

/** URL that exchanges the comment service's sign-on code A for code B. */
export function getOpenWebEndpoint(): string {
  const environment = getSubdomain(selectBaseSiteUrl())
  if (environment === Subdomain.INT) return `${hosts.commentsSignOnInt}/auth/codea`
  if (environment === Subdomain.QA) return `${hosts.commentsSignOnQa}/auth/codea`
  return `${hosts.commentsSignOn}/auth/codea`
}
