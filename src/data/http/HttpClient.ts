import { ERRORS } from '@/lib/errors'
import { reportError } from '@/platform/crashReporter'
import { retryEvents } from '../connection/retryEvents'
import { USER_AGENT } from './endpoints'
import { hasResponse, NetworkError, type ErrorResponse } from './NetworkError'
import type { NetworkMethod, NetworkRequest } from './NetworkRequest'
import { sendRequest } from './sendRequest'

type DefaultRequest = { method: NetworkMethod; headers: Record<string, string> }

/**
 * Sends requests with the app's User-Agent, and reports failures. Create a new client for each call or sequence
 * of related calls, because the mock mode applies to all requests of a client.
 */
export class HttpClient {
  mockMode = false
  mockResponse: ErrorResponse | null = null
  userAgent = USER_AGENT
  config: DefaultRequest = {
    method: 'GET',
    headers: this.userAgent ? { 'User-Agent': this.userAgent } : {},
  }

  /** Returns the response body. Sends errors to the crash reporter, and throws them again. */
  async fetchV2<Body = unknown>(request: NetworkRequest): Promise<Body> {
    try {
      const merged = this.mergeConfigs(this.config, request)
      const body = this.mockMode ? this.fetchFromMock(merged) : await this.fetchFromNetwork(merged)
      retryEvents.trackRequest(true, request.url)
      return body as Body
    } catch (error) {
      retryEvents.trackRequest(hasResponse(error), request.url)
      reportError(error, ERRORS.NETWORK)
      throw error
    }
  }

  private async fetchFromNetwork(request: NetworkRequest): Promise<unknown> {
    const body = await sendRequest(this.transformConfigs(request))
    if (!body) throw new Error(`Response is empty for call: ${request.url}`)
    return body
  }

  private fetchFromMock(request: NetworkRequest): unknown {
    const { status, statusText, data } = this.mockResponse ?? {}
    if (!/^2\d\d/.test(String(status || 200)))
      throw NetworkError.create(statusText || 'Network Error', request, this.mockResponse ?? undefined)
    if (!data) throw new Error(`Response is empty in mocks for call: ${request.url}`)
    return data
  }

  mergeConfigs(base: DefaultRequest, request: NetworkRequest): NetworkRequest {
    return {
      ...base,
      ...request,
      headers: { ...base.headers, ...request.headers },
      params: request.params ?? {},
    }
  }

  /** Keeps only the fields that `sendRequest` supports. */
  transformConfigs(request: NetworkRequest): NetworkRequest {
    const { url, method, headers, params, timeout, body, allowsPlainText } = request
    return { url, method, headers, params, timeout, body, allowsPlainText }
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
