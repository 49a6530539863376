import type { Engine } from '../engine'

/** Hosts of the flag service. Its SDK always sends requests to these hosts instead of the local services. */
const FLAG_STREAM = 'https://clientstream.launchdarkly.com'
const FLAG_EVENTS = 'https://events.launchdarkly.com'

export type Network = ReturnType<typeof createNetwork>

/** Only allows requests to the local services. Reports all others, except those to the flag service. */
export function createNetwork(engine: Engine, servicesUrl: string, onFault: (fault: string) => void) {
  async function fetchLocally(url: string, request: RequestInit): Promise<Response> {
    if (url.startsWith(FLAG_EVENTS)) return new Response(null, { status: 202 })
    if (!url.startsWith(servicesUrl)) {
      onFault(`asks the outside: ${url}`)
      throw new Error('No network')
    }
    return fetch(url, request)
  }

  /** Simulates the event stream that the flag service's SDK opens. The first event contains all flags. */
  async function streamFlags(id: number, url: string) {
    const response = await fetchLocally(`${servicesUrl}/services/flags.brakmont.example/evaluate`, {})
    const { flags } = (await response.json()) as { flags: Record<string, unknown> }
    const served = Object.entries(flags).map(([key, value]) => [
      key,
      { version: 1, flagVersion: 1, variation: 0, value },
    ])
    const event = `event: put\ndata: ${JSON.stringify(Object.fromEntries(served))}\n\n`
    engine.emit('didReceiveNetworkResponse', [id, 200, { 'content-type': 'text/event-stream' }, url])
    engine.emit('didReceiveNetworkIncrementalData', [id, event, event.length, 0])
  }

  /** React Native's network module. The app's own requests don't arrive here, because they use Expo's `fetch`. */
  const networking = {
    addListener() {},
    removeListeners() {},
    abortRequest() {},
    sendRequest(_: string, url: string, id: number) {
      if (url.startsWith(FLAG_STREAM)) void streamFlags(id, url)
      else onFault(`asks past fetch: ${url}`)
    },
  }
  return { fetchLocally, modules: { Networking: networking } }
}
