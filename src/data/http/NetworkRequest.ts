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
  /** Appended to the URL's query. */
  params?: Record<string, string | number | boolean | null | undefined>
  /** A record goes out as JSON, a text as it stands. */
  body?: Record<string, unknown> | string
  /** Milliseconds for the whole request; without it, `REQUEST_LIMIT_MS`. */
  timeout?: number
  /** The answer may be a text that is no JSON. */
  answersInWords?: boolean
}

/** So long any request may take: a phone's HTTP client would wait without end. */
export const REQUEST_LIMIT_MS = 15_000
