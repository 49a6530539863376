type Methods = Record<string, unknown>

/** Creates a native module with the methods in `known`. All other methods resolve to null. */
export const stubModule = (known: Methods = {}): Methods =>
  new Proxy(known, {
    get: (_, name) => (typeof name === 'string' && !(name in known) ? async () => null : known[String(name)]),
  })
