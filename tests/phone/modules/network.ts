import type { Engine } from '../engine'

/** These two go to the flag service itself: its SDK knows no other address. */
const FLAG_STREAM = 'https://clientstream.launchdarkly.com'
const FLAG_EVENTS = 'https://events.launchdarkly.com'

export type Network = ReturnType<typeof createNetwork>

/** Lets requests pass to the local services only. */
export function createNetwork(engine: Engine, servicesUrl: string, onFault: (fault: string) => void) {
  async function ask(url: string, request: RequestInit): Promise<Response> {
    if (url.startsWith(FLAG_EVENTS)) return new Response(null, { status: 202 })
    if (!url.startsWith(servicesUrl)) {
      onFault(`asks the outside: ${url}`)
      throw new Error('No network')
    }
    return fetch(url, request)
  }

  /** The flag service's SDK listens to a stream: all flags come at its start. */
  async function streamFlags(id: number, url: string) {
    const response = await ask(`${servicesUrl}/services/flags.brakmont.example/evaluate`, {})
    const { flags } = (await response.json()) as { flags: Record<string, unknown> }
    const served = Object.entries(flags).map(([key, value]) => [
      key,
      { version: 1, flagVersion: 1, variation: 0, value },
    ])
    const event = `event: put\ndata: ${JSON.stringify(Object.fromEntries(served))}\n\n`
    engine.emit('didReceiveNetworkResponse', [id, 200, { 'content-type': 'text/event-stream' }, url])
    engine.emit('didReceiveNetworkIncrementalData', [id, event, event.length, 0])
  }

  /** React Native's own requests; the app's go through `fetch`, which is Expo's. */
  const networking = {
    addListener() {},
    removeListeners() {},
    abortRequest() {},
    sendRequest(_: string, url: string, id: number) {
      if (url.startsWith(FLAG_STREAM)) void streamFlags(id, url)
      else onFault(`asks past fetch: ${url}`)
    },
  }
  return { ask, modules: { Networking: networking } }
}
