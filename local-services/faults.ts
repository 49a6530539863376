import type { Answer, ServiceRequest } from './http'

/** What a test asks to go wrong. `path` is a text within host and path, or the source of a RegExp. */
export type Fault = {
  path: string
  status?: number
  body?: unknown
  delayMs?: number
  /** No answer at all. */
  never?: boolean
  /** The connection breaks. */
  drop?: boolean
  /** After this many requests the fault is over. */
  times?: number
}

export function createFaults() {
  let faults: Fault[] = []

  return {
    add: (fault: Fault) => void faults.push({ ...fault }),
    clear: () => void (faults = []),
    list: () => faults,
    /** The newest fault that this request meets, counted as met. */
    take(request: Pick<ServiceRequest, 'host' | 'path'>): Fault | undefined {
      const fault = faults.findLast(({ path }) => matches(path, `${request.host}${request.path}`))
      if (fault?.times !== undefined && --fault.times <= 0) faults = faults.filter((other) => other !== fault)
      return fault
    },
  }
}

export function matches(pattern: string, address: string): boolean {
  if (address.includes(pattern)) return true
  try {
    return new RegExp(pattern).test(address)
  } catch {
    return false
  }
}

/** The answer that a fault puts in place of the service's own; none when it only delays. */
export function faultAnswer(fault: Fault): Answer | undefined {
  if (fault.status === undefined && fault.body === undefined) return undefined
  const body = fault.body ?? { success: false, message: 'A fault was asked for' }
  return {
    status: fault.status ?? 200,
    headers: { 'content-type': typeof body === 'string' ? 'text/plain' : 'application/json' },
    body: typeof body === 'string' ? body : JSON.stringify(body),
  }
}
