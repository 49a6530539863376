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

/** HTTP client with methods for the requests defined in `../commenting`, `../profile` and `../watch`. */
export class NetworkImpl extends HttpClient {
  getWatchTeasers(watchBaseUrl: string, query: WatchTeasersQuery, imageBaseUrl: string, imageWidth: number) {
    return requestWatchTeasers(this, watchBaseUrl, query, { imageBaseUrl, width: imageWidth })
  }

  /** Requests the station's schedule. If the first provider fails, requests it from a second one. */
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

  /** Exchanges the comment service's sign-on code A for code B. If this fails, rejects without logging the error. */
  getOpenWebCodeB(account: UserAccount, property: string, codeA: string): Promise<string> {
    return requestOpenWebCodeB(account, property, codeA)
  }

  /** Returns a post's number of comments and replies as a string. Empty if the number can't be loaded. */
  getMessagesCount(postId?: string, spotId?: string): Promise<string | undefined> {
    return requestMessagesCount(this, postId, spotId)
  }
}
