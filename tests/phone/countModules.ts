import type { Engine } from './engine'

type Factory = (...parts: unknown[]) => void
type Define = (factory: Factory, ...rest: unknown[]) => void

/** Counts the modules of the bundle that have run, and their size. The bundle registers each module with `__d`. */
export function countModules({ globals }: Engine) {
  const ran = { modules: 0, bytes: 0 }
  let define: Define | undefined
  const count = (factory: Factory) =>
    function run(...parts: unknown[]) {
      ran.modules += 1
      ran.bytes += factory.toString().length
      factory(...parts)
    }
  Object.defineProperty(globals, '__d', {
    get: () => define,
    set(given: Define) {
      define = (factory, ...rest) => given(count(factory), ...rest)
    },
  })
  return ran
}
