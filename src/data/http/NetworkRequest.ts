export const NetworkMethod = {
  get: 'get',
  GET: 'GET',
  delete: 'delete',
  DELETE: 'DELETE',
  head: 'head',
  HEAD: 'HEAD',
  options: 'options',
  OPTIONS: 'OPTIONS',
  post: 'post',
  POST: 'POST',
  put: 'put',
  PUT: 'PUT',
  patch: 'patch',
  PATCH: 'PATCH',
} as const

export type NetworkMethod = keyof typeof NetworkMethod

export type NetworkRequest = {
  url: string
  method?: NetworkMethod
  headers?: Record<string, string>
  /** Query parameters, added to those of the URL. */
  params?: Record<string, string | number | boolean | null | undefined>
  /** Objects are sent as JSON, strings unchanged. */
  body?: Record<string, unknown> | string
  /** Milliseconds for the whole request. Defaults to `REQUEST_TIMEOUT_MS`. */
  timeout?: number
  /** By default, a response that is not JSON counts as a failure. */
  allowsPlainText?: boolean
}

/** Maximum duration of a request. Android's HTTP client would wait forever. */
export const REQUEST_TIMEOUT_MS = 15_000
