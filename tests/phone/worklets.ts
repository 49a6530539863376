import type { Engine } from './engine'

type Work = () => void

/**
 * Runs animations on the same thread as the app's code. On a phone, they have their own thread, with copies of their
 * functions, so `__remoteFunction` marks all functions as already copied. The global `jest` makes animations render as
 * in Jest.
 */
export function addWorklets({ globals, schedule }: Engine) {
  const identity = (value: unknown) => value
  const known: Record<string, unknown> = {
    scheduleOnUI: (jobs: Work[]) => schedule(() => jobs.forEach((job) => job())),
    runOnUISync() {},
  }
  Object.assign((globals.Function as FunctionConstructor).prototype, { __remoteFunction: true })
  Object.assign(globals, {
    __workletsModuleProxy: new Proxy(known, { get: (_, name) => known[String(name)] ?? identity }),
    __serializer: identity,
    _getAnimationTimestamp: () => performance.now(),
    jest: { isMockFunction: () => false },
  })
}
