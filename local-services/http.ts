/*
 * Connects Node's HTTP objects with the services. A service takes a plain `ServiceRequest` and
 * returns a `ServiceResponse`, which `json`, `text` and `notFound` help to build, and `send`
 * writes it to the client. Services therefore don't deal with streams, byte ranges or HEAD
 * requests.
 */
import type { IncomingMessage, ServerResponse } from 'node:http'

/** Request as the outside service would receive it, with the service's own host, path and query. */
export type ServiceRequest = {
  method: string
  host: string
  path: string
  query: URLSearchParams
  headers: Record<string, string>
  body: string
}

export type ServiceResponse = {
  /**
   * `send` uses 200 if this is missing.
   */
  status?: number
  headers?: Record<string, string>
  body: string | Buffer
}

export type Service = (
  request: ServiceRequest,
) => ServiceResponse | undefined | Promise<ServiceResponse | undefined>

export const json = (value: unknown, status = 200): ServiceResponse => ({
  status,
  headers: { 'content-type': 'application/json; charset=utf-8' },
  body: JSON.stringify(value),
})

export const text = (body: string, type = 'text/plain'): ServiceResponse => ({
  headers: { 'content-type': `${type}; charset=utf-8` },
  body,
})

export const notFound = (what: string): ServiceResponse =>
  json({ success: false, message: `Not found: ${what}` }, 404)

/** Parses the body of a request as JSON. Returns an empty object if the body is empty or invalid. */
export function jsonBody(request: Pick<ServiceRequest, 'body'>): Record<string, unknown> {
  try {
    return JSON.parse(request.body || '{}')
  } catch {
    return {}
  }
}

export async function readBody(request: IncomingMessage): Promise<string> {
  const chunks: Buffer[] = []
  for await (const chunk of request) chunks.push(chunk as Buffer)
  // Joins the bytes before decoding them, because a chunk can end in the middle of a UTF-8
  // character.
  return Buffer.concat(chunks).toString('utf8')
}

/** Allows requests from any page, with any header. The real services don't check the origin either. */
export function allowAnyOrigin(request: IncomingMessage, response: ServerResponse) {
  response.setHeader('access-control-allow-origin', '*')
  response.setHeader('access-control-allow-methods', 'GET, HEAD, POST, PUT, PATCH, DELETE, OPTIONS')
  // Repeats the headers that a preflight request asks for, because `*` doesn't cover
  // `authorization`.
  response.setHeader('access-control-allow-headers', request.headers['access-control-request-headers'] ?? '*')
  response.setHeader('access-control-expose-headers', '*')
  response.setHeader('access-control-max-age', '86400')
}

export function send(request: IncomingMessage, response: ServerResponse, answer: ServiceResponse) {
  // Lengths and ranges count bytes, not characters, so text becomes a buffer first.
  const body = typeof answer.body === 'string' ? Buffer.from(answer.body) : answer.body
  // The answer's own headers come last, so that they can replace these defaults.
  const headers = { 'cache-control': 'no-store', 'accept-ranges': 'bytes', ...answer.headers }
  // Reads a single range with a start, such as `bytes=0-99` or `bytes=900-`. Other forms don't
  // match and get the whole body.
  const range = /^bytes=(\d+)-(\d*)$/.exec(request.headers.range ?? '')
  const status = answer.status ?? 200

  if (range && status === 200) {
    const start = Number(range[1])
    // With 1000 bytes, `900-` ends at 999, and so does `0-5000`. An empty body gives -1, which
    // leads to the 416 below.
    const end = Math.min(range[2] ? Number(range[2]) : body.length - 1, body.length - 1)
    if (start > end) {
      response.writeHead(416, { 'content-range': `bytes */${body.length}` }).end()
      return
    }
    const part = body.subarray(start, end + 1)
    response.writeHead(206, {
      ...headers,
      'content-range': `bytes ${start}-${end}/${body.length}`,
      'content-length': part.length,
    })
    // HEAD gets the same headers as GET, including the length, but no body.
    response.end(request.method === 'HEAD' ? undefined : part)
    return
  }
  response.writeHead(status, { ...headers, 'content-length': body.length })
  response.end(request.method === 'HEAD' ? undefined : body)
}
