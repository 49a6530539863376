type Methods = Record<string, unknown>

/** A native module that answers what is known here, and null to all else that it is asked. */
export const quiet = (known: Methods = {}): Methods =>
  new Proxy(known, {
    get: (_, name) => (typeof name === 'string' && !(name in known) ? async () => null : known[String(name)]),
  })
