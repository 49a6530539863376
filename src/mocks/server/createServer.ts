export type RequestHandler = {
  /** URL without the query. A segment such as ":section" matches any single segment. */
  url: string
  /** Returns the response body. If it is undefined, the request is sent to the network. */
  respond: (query: URLSearchParams) => Promise<unknown>
}

function matches(pattern: string, url: string): boolean {
  const segments = url.split('/')
  const wanted = pattern.split('/')
  return (
    wanted.length === segments.length &&
    wanted.every((name, at) => (/^:\w/.test(name) ? segments[at] !== '' : segments[at] === name))
  )
}

/** Replaces `fetch`. GET requests with a handler get a mocked response, all other requests go to the network. */
export const createServer = (handlers: RequestHandler[]) => ({
  listen() {
    const originalFetch = globalThis.fetch

    globalThis.fetch = async (input, init) => {
      const request = typeof input === 'object' && 'url' in input ? input : undefined
      const method = init?.method ?? request?.method ?? 'GET'
      const [url = '', query] = (request?.url ?? String(input)).split('?')

      const handler =
        method.toUpperCase() === 'GET' && handlers.find((candidate) => matches(candidate.url, url))
      const body = handler ? await handler.respond(new URLSearchParams(query)) : undefined
      if (body === undefined) return originalFetch(input, init)
      return new Response(JSON.stringify(body), { headers: { 'Content-Type': 'application/json' } })
    }
  },
})
