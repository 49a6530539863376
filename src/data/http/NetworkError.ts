import type { NetworkRequest } from './NetworkRequest'

/** What a failed request was answered; it stays away when no answer came, or not all of it. */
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

/** Whether the service has answered that there is no such thing, or no more. */
export function isGone(error: unknown): boolean {
  const { code } = error as { code?: string }
  return code === '404' || code === '410'
}

/** Whether the service is to blame for a failure, and not the network. */
export const hasAnswer = (error: unknown) => error instanceof NetworkError && error.response !== undefined
