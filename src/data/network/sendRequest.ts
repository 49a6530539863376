import { toError } from '@/lib/errors'
import { NetworkError } from './NetworkError'
import { REQUEST_LIMIT_MS, type NetworkRequest } from './NetworkRequest'

function withParams(url: string, params: NetworkRequest['params'] = {}): string {
  const given = Object.entries(params).filter(([, value]) => value != null)
  if (given.length === 0) return url
  const query = new URLSearchParams(given.map(([name, value]) => [name, String(value)]))
  return `${url}${url.includes('?') ? '&' : '?'}${query}`
}

function parseBody(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return text
  }
}

/**
 * Sends one request and gives the body of its answer: parsed JSON, or the text that is none.
 * It fails with the answer as `response` for a status outside 200 to 299, and without it when no
 * answer came in time.
 */
export async function sendRequest(request: NetworkRequest): Promise<unknown> {
  const { url, method = 'GET', headers, params, body, timeout = REQUEST_LIMIT_MS } = request
  const isJson = typeof body === 'object'
  const limit = new AbortController()
  const timer = setTimeout(() => limit.abort(), timeout)
  try {
    const response = await fetch(withParams(url, params), {
      method: method.toUpperCase(),
      headers: isJson ? { 'Content-Type': 'application/json', ...headers } : headers,
      body: isJson ? JSON.stringify(body) : body,
      signal: limit.signal,
    })
    const data = parseBody(await response.text())
    if (response.ok) return data
    throw new NetworkError(`Request failed with status ${response.status}`, request, {
      status: response.status,
      data,
    })
  } catch (caught) {
    if (caught instanceof NetworkError) throw caught
    const message = limit.signal.aborted ? `No answer within ${timeout} ms` : toError(caught).message
    throw new NetworkError(message, request)
  } finally {
    clearTimeout(timer)
  }
}
