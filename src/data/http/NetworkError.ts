import type { NetworkRequest } from './NetworkRequest'

/** What a failed request was answered; it stays away when no answer came. */
export type ErrorResponse = { status?: number; statusText?: string; data?: unknown }

export class NetworkError extends Error {
  override name = 'NetworkError'
  /** The answer's status: the store keeps this of an error, and not the answer. */
  readonly code?: string

  constructor(
    message: string,
    readonly request: NetworkRequest,
    readonly response?: ErrorResponse,
  ) {
    super(message)
    this.code = response?.status?.toString()
  }

  static create(message: string, request: NetworkRequest, response?: ErrorResponse) {
    return new NetworkError(message, request, response)
  }
}
