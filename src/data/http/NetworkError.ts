import type { NetworkRequest } from './NetworkRequest'

/** Response of the service to a failed request. If no complete response arrived, the `NetworkError` has none. */
export type ErrorResponse = { status?: number; statusText?: string; data?: unknown }

export class NetworkError extends Error {
  override name = 'NetworkError'
  /** Status code of the response. Redux Toolkit keeps `code` when it serializes an error, but drops `response`. */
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

/** Whether the service has responded that the resource does not exist, or no longer exists. */
export function isGone(error: unknown): boolean {
  const { code } = error as { code?: string }
  return code === '404' || code === '410'
}

/** Whether a request failed because of the service's response, not because of the network. */
export const hasResponse = (error: unknown) => error instanceof NetworkError && error.response !== undefined
