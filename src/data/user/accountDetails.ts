import { HttpClient } from '../http'
import { requestUserAccount } from '../profile/requests'
import type { UserAccount } from '../profile/types'

export const dailyNewsLetterSubscription = ({ user_metadata }: Partial<UserAccount>) =>
  user_metadata?.user_newsletter === 'on'

export const weatherNewsLetterSubscription = ({ user_metadata }: Partial<UserAccount>) =>
  user_metadata?.user_weathernewsletter === 'on'

/** The name beside the reader's comments; empty until chosen. */
export const fetchUserScreenName = ({ user_metadata }: Partial<UserAccount>) => user_metadata?.nickname || ''

/** The account as it is now; nothing when it cannot be had. */
export const fetchLatestUserInfo = (
  siteSlug: string,
  baseUrl: string | undefined,
  userId: string,
  accessToken: string,
): Promise<UserAccount | undefined> =>
  requestUserAccount(new HttpClient(), { siteSlug, baseUrl, userId, accessToken }).catch(() => undefined)
