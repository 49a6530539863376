import { HttpClient } from '../http'
import { requestUserAccount } from '../profile/requests'
import type { UserAccount } from '../profile/types'

export const dailyNewsLetterSubscription = ({ user_metadata }: Partial<UserAccount>) =>
  user_metadata?.user_newsletter === 'on'

export const weatherNewsLetterSubscription = ({ user_metadata }: Partial<UserAccount>) =>
  user_metadata?.user_weathernewsletter === 'on'

/** Name shown beside the reader's comments. Empty until the reader has chosen one. */
export const fetchUserScreenName = ({ user_metadata }: Partial<UserAccount>) => user_metadata?.nickname || ''

/** Fetches the current account. Undefined when the request fails. */
export const fetchLatestUserInfo = (
  siteSlug: string,
  baseUrl: string | undefined,
  userId: string,
  accessToken: string,
): Promise<UserAccount | undefined> =>
  requestUserAccount(new HttpClient(), { siteSlug, baseUrl, userId, accessToken }).catch(() => undefined)
