/*
 * Runs the app's requests through `fetchLocally`, so the rules of the simulated network apply to
 * them. The caller creates a response first and hands it to a request, whose `start` fills it in.
 * The body is buffered completely before `start` resolves, so the response's readers need no
 * waiting of their own and must be called afterwards.
 */
import type { Network } from './network'
import { SharedObject } from './sharedObjects'

type Headers = [name: string, value: string][]

/** Native module that Expo's `fetch` is built on. */
export function createFetchModule({ fetchLocally }: Network) {
  class NativeResponse extends SharedObject {
    /**
     * Stays -1 if the request fails, because `start` then throws before it assigns anything.
     */
    status = -1
    statusText = ''
    url = ''
    redirected = false
    _rawHeaders: Headers = []
    received = new ArrayBuffer(0)

    async text() {
      return new TextDecoder().decode(this.received)
    }
    async arrayBuffer() {
      return this.received
    }
    async startStreaming() {
      // Hands over the whole body as a single chunk.
      return new Uint8Array(this.received)
    }
  }

  class NativeRequest extends SharedObject {
    #controller = new AbortController()

    constructor(private response: NativeResponse) {
      super()
    }
    async start(url: string, { headers, method }: { headers: Headers; method: string }, body?: Uint8Array) {
      const answer = await fetchLocally(url, {
        method,
        headers,
        body: body as BodyInit,
        signal: this.#controller.signal,
      })
      this.response.received = await answer.arrayBuffer()
      const { status, statusText } = answer
      Object.assign(this.response, { status, statusText, url, _rawHeaders: [...answer.headers] })
    }
    cancel() {
      this.#controller.abort()
    }
  }
  return { NativeRequest, NativeResponse }
}
