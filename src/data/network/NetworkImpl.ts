import { requestMessagesCount, requestOpenWebCodeB } from '../commenting/requests'
import { HttpClient } from '../http'
import { requestAccountDeletion, requestPasswordReset, requestUserAccount } from '../profile/requests'
import type { UserAccount } from '../profile/types'
import {
  requestShowtimes,
  requestWatchTeasers,
  type ShowtimesQuery,
  type WatchTeasersQuery,
} from '../watch/requests'

/** Requests of several domains in one client, for code outside of them. Each stands in its domain's folder. */
export class NetworkImpl extends HttpClient {
  getWatchTeasers(watchBaseUrl: string, query: WatchTeasersQuery, imageBaseUrl: string, imageWidth: number) {
    return requestWatchTeasers(this, watchBaseUrl, query, { imageBaseUrl, width: imageWidth })
  }

  /** The station's schedule; what the first provider cannot tell is asked of a second one. */
  getShowtimes(query: ShowtimesQuery) {
    return requestShowtimes(this, query)
  }

  getUserAccount(siteSlug: string, baseUrl: string | undefined, userId: string, accessToken: string) {
    return requestUserAccount(this, { siteSlug, baseUrl, userId, accessToken })
  }

  async checkOpenwebTos(...account: Parameters<NetworkImpl['getUserAccount']>): Promise<boolean> {
    const { user_metadata } = await this.getUserAccount(...account)
    return Boolean(user_metadata.termsAndCondition!.openweb)
  }

  async deleteUserAccount(
    userId: string,
    siteSlug: string,
    baseUrl: string | undefined,
    accessToken: string,
  ): Promise<void> {
    await requestAccountDeletion(this, { siteSlug, baseUrl, userId, accessToken })
  }

  async sendResetPasswordEmail(
    baseSiteUrl: string | undefined,
    client_id: string | undefined,
    email: string,
    connection: string | undefined,
  ): Promise<void> {
    await requestPasswordReset(this, baseSiteUrl, { client_id, connection, email })
  }

  /** Exchanges the comment service's sign-on code A for code B. Nothing of it is reported. */
  getOpenWebCodeB(account: UserAccount, property: string, codeA: string): Promise<string> {
    return requestOpenWebCodeB(account, property, codeA)
  }

  /** The number of comments under a post, as text; "" when it cannot be told. */
  getMessagesCount(postId?: string, spotId?: string): Promise<string | undefined> {
    return requestMessagesCount(this, postId, spotId)
  }
}
