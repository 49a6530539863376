import { selectCommentCountDomain } from '@/config'
import { ERRORS } from '@/lib/errors'
import { reportError } from '@/platform/crashReporter'
import {
  getChangeUserPasswordEndpoint,
  getDeleteUserAccountEndpoint,
  getOpenWebEndpoint,
  getUserAccountDetailsEndpoint,
  signedInHeaders,
} from '../profile/endpoints'
import type { UserAccount } from '../profile/types'
import { getWatchEndpoint, getWatchShowtimesEndpoint, type WatchPageRequest } from '../watch/endpoints'
import {
  mapWatchShowtimesResponseToModel,
  mapWatchShowtimesResponseToModelV2,
} from '../watch/showtimesMapper'
import type { ProgramGuide, WatchResponse, WatchShowtime } from '../watch/types'
import { mapWatchResponseToModel } from '../watch/watchMapper'
import { USER_AGENT } from './endpoints'
import { NetworkError, type ErrorResponse } from './NetworkError'
import type { NetworkMethod, NetworkRequest } from './NetworkRequest'
import { sendRequest } from './sendRequest'
import { encodeSignOn } from './signOnCode'

export type WatchTeasersQuery = WatchPageRequest & {
  /** The video types that the section lets through. */
  videoType: number[]
  sectionName: string
  sectionDisplayName: string
}

export type ShowtimesQuery = {
  baseUrl: string
  stationUUID: string | undefined
  ffEnableWatchV2: boolean
  stationDisplayName: string | undefined
  providerName?: string
  didRefetch?: boolean
}

type DefaultRequest = { method: NetworkMethod; headers: Record<string, string> }

/** The HTTP client. Make a new one for each call, or for a sequence of calls that belong together. */
export class NetworkImpl {
  mockMode = false
  mockResponse: ErrorResponse | null = null
  userAgent = USER_AGENT
  config: DefaultRequest = {
    method: 'GET',
    headers: this.userAgent ? { 'User-Agent': this.userAgent } : {},
  }

  /** The body of the answer. A failure is reported, then passed on. */
  async fetchV2<Body = unknown>(request: NetworkRequest): Promise<Body> {
    try {
      const merged = this.mergeConfigs(this.config, request)
      return (this.mockMode ? this.answerFromMock(merged) : await this.answerFromNetwork(merged)) as Body
    } catch (error) {
      reportError(error, ERRORS.NETWORK)
      throw error
    }
  }

  private async answerFromNetwork(request: NetworkRequest): Promise<unknown> {
    const body = await sendRequest(this.transformConfigs(request))
    if (!body) throw new Error(`Response is empty for call: ${request.url}`)
    return body
  }

  private answerFromMock(request: NetworkRequest): unknown {
    const { status, statusText, data } = this.mockResponse ?? {}
    if (!/^2\d\d/.test(String(status || 200)))
      throw NetworkError.create(statusText || 'Network Error', request, this.mockResponse ?? undefined)
    if (!data) throw new Error(`Response is empty in mocks for call: ${request.url}`)
    return data
  }

  async getWatchTeasers(
    watchBaseUrl: string,
    query: WatchTeasersQuery,
    imageBaseUrl: string,
    imageWidth: number,
  ) {
    const body = await this.fetchV2<WatchResponse>({ url: getWatchEndpoint(watchBaseUrl, query) })
    const { videoType, sectionName, sectionDisplayName } = query
    return mapWatchResponseToModel(body, videoType, sectionName, sectionDisplayName, imageBaseUrl, imageWidth)
  }

  getUserAccount(siteSlug: string, baseSiteUrl: string | undefined, userId: string, accessToken: string) {
    return this.fetchV2<UserAccount>({
      url: getUserAccountDetailsEndpoint(siteSlug, baseSiteUrl),
      method: 'POST',
      headers: signedInHeaders(accessToken, siteSlug),
      body: { id: userId, property: siteSlug },
    })
  }

  /** Exchanges the comment service's sign-on code A for code B. Nothing of it is reported. */
  async getOpenWebCodeB(account: UserAccount, property: string, codeA: string): Promise<string> {
    try {
      const body = encodeSignOn(account, property, codeA)
      const headers = { 'Content-Type': 'text/plain' }
      return (await sendRequest({ url: getOpenWebEndpoint(), method: 'POST', headers, body })) as string
    } catch (error) {
      throw `Error getting OpenWeb code: ${error}`
    }
  }

  async checkOpenwebTos(...account: Parameters<NetworkImpl['getUserAccount']>): Promise<boolean> {
    const { user_metadata } = await this.getUserAccount(...account)
    return Boolean(user_metadata.termsAndCondition!.openweb)
  }

  /** The number of comments under a post, as text; "" when it cannot be told. */
  async getMessagesCount(postId?: string, spotId?: string): Promise<string | undefined> {
    if (!postId || !spotId) return undefined
    try {
      const { counts } = await this.fetchV2<{
        counts: Record<string, { comments: unknown; replies: unknown }>
      }>({
        url: `${selectCommentCountDomain()}/messages-count?spot_id=${spotId}&posts_ids=${postId}`,
        headers: { 'x-spot-id': spotId },
      })
      const { comments, replies } = counts[`${spotId}_${postId}`]!
      return typeof comments === 'number' && typeof replies === 'number' ? String(comments + replies) : ''
    } catch {
      return ''
    }
  }

  async deleteUserAccount(
    userId: string,
    siteSlug: string,
    baseSiteUrl: string | undefined,
    accessToken: string,
  ): Promise<void> {
    if (!userId) throw new Error('No account to delete')
    await this.fetchV2({
      url: getDeleteUserAccountEndpoint(siteSlug, baseSiteUrl, userId),
      method: 'DELETE',
      headers: { ...signedInHeaders(accessToken, siteSlug), source: 'Mobile' },
    })
  }

  async sendResetPasswordEmail(
    baseSiteUrl: string | undefined,
    client_id: string | undefined,
    email: string,
    connection: string | undefined,
  ): Promise<void> {
    await this.fetchV2({
      url: getChangeUserPasswordEndpoint(baseSiteUrl),
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: { client_id, connection, email },
    })
  }

  /** The station's schedule; what the first provider cannot tell is asked of a second one. */
  async getShowtimes(query: ShowtimesQuery): Promise<{ showtimes: string[] | WatchShowtime[] }> {
    const { baseUrl, stationUUID, providerName = '', didRefetch = false } = query
    const endpoint = getWatchShowtimesEndpoint(baseUrl, stationUUID)
    const url = providerName ? `${endpoint}&providerName=${providerName}` : endpoint
    const toModel = query.ffEnableWatchV2
      ? mapWatchShowtimesResponseToModelV2
      : mapWatchShowtimesResponseToModel
    try {
      return toModel(await this.fetchV2<ProgramGuide>({ url }), query.stationDisplayName)
    } catch (error) {
      if (didRefetch) throw error
      return this.getShowtimes({ ...query, providerName: 'gracenote', didRefetch: true })
    }
  }

  mergeConfigs(base: DefaultRequest, request: NetworkRequest): NetworkRequest {
    return {
      ...base,
      ...request,
      headers: { ...base.headers, ...request.headers },
      params: request.params ?? {},
    }
  }

  /** Only what the transport knows. */
  transformConfigs({ url, method, headers, params, timeout, body }: NetworkRequest): NetworkRequest {
    return { url, method, headers, params, timeout, body }
  }

  setMockResponse(response: ErrorResponse) {
    this.mockResponse = response
  }

  clearMockResponse() {
    this.mockResponse = null
  }

  toggleMockMode() {
    this.mockMode = !this.mockMode
  }
}
