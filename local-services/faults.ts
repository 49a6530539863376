import type { ServiceResponse, ServiceRequest } from './http'

/** Simulated failure. Affects requests whose host and path contain `path`, or match it as a regular expression. */
export type Fault = {
  path: string
  status?: number
  body?: unknown
  delayMs?: number
  /** The request never gets a response. */
  never?: boolean
  /** The connection closes without a response. */
  drop?: boolean
  /** Number of requests that the fault affects. Without it, the fault applies until it is cleared. */
  times?: number
}

export function createFaults() {
  let faults: Fault[] = []

  return {
    add: (fault: Fault) => void faults.push({ ...fault }),
    clear: () => void (faults = []),
    list: () => faults,
    /** Returns the newest fault that matches a request, and counts the request towards `times`. */
    take(request: Pick<ServiceRequest, 'host' | 'path'>): Fault | undefined {
      const fault = faults.findLast(({ path }) => matches(path, `${request.host}${request.path}`))
      if (fault?.times !== undefined && --fault.times <= 0) faults = faults.filter((other) => other !== fault)
      return fault
    },
  }
}

export function matches(pattern: string, url: string): boolean {
  if (url.includes(pattern)) return true
  try {
    return new RegExp(pattern).test(url)
  } catch {
    return false
  }
}

/** Response that replaces the service's own. Undefined when the fault only delays the request. */
export function faultResponse(fault: Fault): ServiceResponse | undefined {
  if (fault.status === undefined && fault.body === undefined) return undefined
  const body = fault.body ?? { success: false, message: 'A fault was requested' }
  return {
    status: fault.status ?? 200,
    headers: { 'content-type': typeof body === 'string' ? 'text/plain' : 'application/json' },
    body: typeof body === 'string' ? body : JSON.stringify(body),
  }
}
