import { NetworkError } from './NetworkError'
import { REQUEST_TIMEOUT_MS, type NetworkRequest } from './NetworkRequest'

function withParams(url: string, params: NetworkRequest['params'] = {}): string {
  const given = Object.entries(params).filter(([, value]) => value != null)
  if (given.length === 0) return url
  const query = new URLSearchParams(given.map(([name, value]) => [name, String(value)]))
  return `${url}${url.includes('?') ? '&' : '?'}${query}`
}

/** Parses JSON. Returns other text unchanged. */
function parseBody(text: string): { body: unknown; isJson: boolean } {
  try {
    return { body: JSON.parse(text), isJson: true }
  } catch {
    return { body: text, isJson: false }
  }
}

/** HTML is never the expected response. A public Wi-Fi network, for example, may return its sign-in page. */
const isHtml = (text: string) => text.trimStart().startsWith('<')

/**
 * Sends a request and returns the response body. Throws a `NetworkError` with `response` if the service responded with
 * an error or an HTML page, and without `response` if no complete response arrived in time. The message never contains
 * the response body.
 */
export async function sendRequest<Body = unknown>(request: NetworkRequest): Promise<Body> {
  const {
    url,
    method = 'GET',
    headers,
    params,
    body,
    timeout = REQUEST_TIMEOUT_MS,
    allowsPlainText,
  } = request
  const isRecord = typeof body === 'object'
  const limit = new AbortController()
  const timer = setTimeout(() => limit.abort(), timeout)
  try {
    const response = await fetch(withParams(url, params), {
      method: method.toUpperCase(),
      headers: isRecord ? { 'Content-Type': 'application/json', ...headers } : headers,
      body: isRecord ? JSON.stringify(body) : body,
      signal: limit.signal,
    })
    const text = await response.text()
    const { status, statusText } = response
    const parsed = parseBody(text)
    const fail = (message: string) => new NetworkError(message, request, { status, data: parsed.body })
    if (!response.ok) throw fail(`HTTP ${status}: ${statusText}`)
    if (isHtml(text)) throw fail('Failed to parse response')
    // If the connection drops, Android returns the partial body as a complete response.
    if (!parsed.isJson && text !== '' && !allowsPlainText)
      throw new NetworkError('Failed to parse response', request)
    return parsed.body as Body
  } catch (caught) {
    if (caught instanceof NetworkError) throw caught
    throw new NetworkError(limit.signal.aborted ? 'Request timeout' : 'Network request failed', request)
  } finally {
    clearTimeout(timer)
  }
}
