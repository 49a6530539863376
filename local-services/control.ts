/*
 * Changes the state of the running server on request. `createControl` returns one handler, which
 * picks an action by method and path and passes the parsed body to the faults or the services. It
 * works on the same `faults`, `services` and `requests` objects as its caller, so changes take
 * effect there too. Unknown combinations get a 404.
 */
import type { Alert } from './content/alerts'
import { completeAlert } from './content/alerts'
import type { NewStory } from './content/newsroom'
import { matches, type createFaults, type Fault } from './faults'
import { json, jsonBody, notFound, type ServiceResponse, type ServiceRequest } from './http'
import type { Services } from './services'

const done = () => json({ success: true })

/** Handles requests under /control, with which tests and demos control the server. */
export function createControl(
  services: Services,
  faults: ReturnType<typeof createFaults>,
  requests: ServiceRequest[],
) {
  return (request: ServiceRequest): ServiceResponse => {
    const given = jsonBody(request)

    switch (`${request.method} ${request.path}`) {
      case 'POST /control/faults':
        if (typeof given.path !== 'string') return json({ message: 'A fault needs a path' }, 400)
        faults.add(given as Fault)
        return done()
      case 'DELETE /control/faults':
        faults.clear()
        return done()
      case 'POST /control/flags':
        services.flags.merge(given)
        return services.flags.current()
      case 'POST /control/stories':
        if (typeof given.title !== 'string') return json({ message: 'A story needs a title' }, 400)
        return json(services.content.newsroom.add(given as NewStory))
      case 'POST /control/alerts': {
        const { urgent, general } = given as { urgent?: Partial<Alert>[]; general?: Partial<Alert>[] }
        // Passes on just the lists that the body contains. An empty list counts as given, because
        // an empty array is truthy.
        services.content.setAlerts({
          ...(urgent && { urgent: urgent.map(completeAlert) }),
          ...(general && { general: general.map(completeAlert) }),
        })
        return done()
      }
      case 'POST /control/accounts': {
        const { email, ...changes } = given
        if (typeof email !== 'string') return json({ message: 'An account needs an email' }, 400)
        return json(services.accounts.change(email, changes))
      }
      case 'POST /control/live':
        // Only an explicit `false` turns this off. An empty body passes `true`.
        services.content.setLive(given.live !== false)
        return done()
      case 'POST /control/reset':
        faults.clear()
        // Empties the array in place, because the caller holds the same one. Assigning a new array
        // here would leave the caller's list as it was.
        requests.length = 0
        services.reset()
        return done()
      case 'GET /control/requests': {
        // Without a `path` parameter the pattern is empty. Every URL contains the empty string, so
        // the whole list is returned.
        const path = request.query.get('path') ?? ''
        return json(
          requests
            .filter((other) => matches(path, `${other.host}${other.path}`))
            .map(({ query, ...other }) => ({ ...other, query: Object.fromEntries(query) })),
        )
      }
      default:
        return notFound(`${request.method} ${request.path}`)
    }
  }
}
