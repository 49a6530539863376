/*
 * Runs one HTTP server that stands in for the outside services and can also serve the built app
 * and the component gallery. The path decides who answers: `/services/` plus a host name leads to
 * the simulated services, `/control/` to the test controls, and the rest to files. Service
 * requests are logged and pass through the faults before a service sees them. Tests start the
 * server through a function, and the command line starts it directly.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'
import { resolve } from 'node:path'
import { setTimeout as wait } from 'node:timers/promises'
import { parseArgs } from 'node:util'
import { appFile } from './appFiles'
import { createControl } from './control'
import { createFaults, faultResponse } from './faults'
import { allowAnyOrigin, notFound, readBody, send, type ServiceResponse, type ServiceRequest } from './http'
import { createServices } from './services'

/**
 * Limits memory use when the server runs for a long time.
 */
const MAX_LOGGED_REQUESTS = 5000

type Folders = {
  /** Folder of the built browser app, served at "/". */
  appFolder?: string
  /** Folder of the built component gallery, served at "/kit/". */
  kitFolder?: string
}

type LocalServicesOptions = Folders & {
  /** Port number. 0 selects any free port. */
  port: number
}

export type LocalServices = { url: string; close(): Promise<void> }

/** Creates a request handler for any HTTP server. It stands in for all outside services, and has its own state. */
export function createLocalServices(folders: Folders = {}) {
  const services = createServices()
  const faults = createFaults()
  const requests: ServiceRequest[] = []
  // The control requests work on these same three objects, so they must be changed in place and
  // not replaced.
  const control = createControl(services, faults, requests)

  /** Returns undefined to close the connection without a response. */
  async function handleServiceRequest(request: ServiceRequest): Promise<ServiceResponse | undefined> {
    // Logged before the faults apply, so the list also contains requests that are dropped or never
    // answered.
    requests.push(request)
    if (requests.length > MAX_LOGGED_REQUESTS) requests.shift()

    const fault = faults.take(request)
    // With `ref: false`, a pending delay doesn't keep the process running.
    if (fault?.delayMs) await wait(fault.delayMs, undefined, { ref: false })
    // This promise never settles, so the client waits until it gives up or the server closes the
    // connection.
    if (fault?.never) return new Promise(() => {})
    if (fault?.drop) return undefined
    // A fault without a response of its own, such as a mere delay, continues to the real service.
    return (fault && faultResponse(fault)) ?? services.respond(request)
  }

  async function handleRequest(request: IncomingMessage): Promise<ServiceResponse | undefined> {
    const { pathname, searchParams } = new URL(request.url ?? '/', 'http://localhost')
    const requestFields = {
      method: request.method ?? 'GET',
      query: searchParams,
      headers: request.headers as Record<string, string>,
    }
    // "/services/a.example/search/kpal" gives the host "a.example" and the path "/search/kpal".
    // Without a match, `host` is undefined and the next cases apply.
    const [, host, path] = /^\/services\/([^/]+)(\/.*)?$/.exec(pathname) ?? []
    if (host)
      return handleServiceRequest({
        ...requestFields,
        host,
        path: path ?? '/',
        body: await readBody(request),
      })
    // Control requests skip `handleServiceRequest`, so they are neither logged nor affected by
    // faults.
    if (pathname.startsWith('/control/')) {
      return control({ ...requestFields, host: '', path: pathname, body: await readBody(request) })
    }

    // Matches "/kit" and "/kit/...", but not "/kitchen", which belongs to the app.
    const kitPath = /^\/kit(\/.*)?$/.exec(pathname)
    const folder = kitPath ? folders.kitFolder : folders.appFolder
    return (
      (folder && (await appFile(resolve(folder), kitPath ? (kitPath[1] ?? '/') : pathname))) ||
      notFound(pathname)
    )
  }

  async function respond(request: IncomingMessage, response: ServerResponse) {
    allowAnyOrigin(request, response)
    // Browsers send this request on their own to ask for permission. Answering it here keeps it
    // out of the log and stops it from using up a fault.
    if (request.method === 'OPTIONS') return void response.writeHead(204).end()
    try {
      const found = await handleRequest(request)
      if (found) send(request, response, found)
      else response.destroy()
    } catch (error) {
      console.error(`${request.method} ${request.url}`, error)
      // After the headers are sent, the status can't change any more, so the response can only
      // end.
      if (!response.headersSent) response.writeHead(500)
      response.end()
    }
  }

  return { respond, close: services.close }
}

export async function startLocalServices({ port, ...folders }: LocalServicesOptions): Promise<LocalServices> {
  const { respond, close } = createLocalServices(folders)
  const server = createServer(respond)
  // Keeps idle connections open. On a busy machine, a request could otherwise arrive just as its connection closes.
  server.keepAliveTimeout = 0
  await new Promise<void>((started, failed) => {
    // Without this, a port that is already in use would leave the promise pending.
    server.once('error', failed)
    server.listen(port, started)
  })

  return {
    url: `http://localhost:${(server.address() as AddressInfo).port}`,
    close: () =>
      new Promise((closed) => {
        close()
        server.close(() => closed())
        // `server.close` waits for open connections, and idle ones have no time limit here.
        // Without this call, closing could wait forever.
        server.closeAllConnections()
      }),
  }
}

// Starts the server only when this module is run directly, not when a test imports it.
if (require.main === module) {
  const { values } = parseArgs({
    options: { port: { type: 'string', default: '4300' }, app: { type: 'string' }, kit: { type: 'string' } },
  })
  startLocalServices({ port: Number(values.port), appFolder: values.app, kitFolder: values.kit }).then(
    ({ url }) => console.log(`Local services on ${url}`),
    (error: Error) => {
      console.error(error.message)
      // Sets the code instead of exiting at once, so that the message can still be written.
      process.exitCode = 1
    },
  )
}
