export type RequestHandler = {
  /** The address without its query. A segment such as ":section" stands for any one segment. */
  url: string
  /** Gives the body of the answer; undefined sends the request on to the network. */
  answer: (query: URLSearchParams) => Promise<unknown>
}

function matches(pattern: string, address: string): boolean {
  const segments = address.split('/')
  const wanted = pattern.split('/')
  return (
    wanted.length === segments.length &&
    wanted.every((name, at) => (/^:\w/.test(name) ? segments[at] !== '' : segments[at] === name))
  )
}

/** Stands in front of `fetch`, which all requests of the app go through, and answers the GET ones that it knows. */
export const createServer = (handlers: RequestHandler[]) => ({
  listen() {
    const askNetwork = globalThis.fetch

    globalThis.fetch = async (input, init) => {
      const request = typeof input === 'object' && 'url' in input ? input : undefined
      const method = init?.method ?? request?.method ?? 'GET'
      const [address = '', query] = (request?.url ?? String(input)).split('?')

      const handler = method.toUpperCase() === 'GET' && handlers.find(({ url }) => matches(url, address))
      const body = handler ? await handler.answer(new URLSearchParams(query)) : undefined
      if (body === undefined) return askNetwork(input, init)
      return new Response(JSON.stringify(body), { headers: { 'Content-Type': 'application/json' } })
    }
  },
})
