import type { Engine } from './engine'

type Work = () => void

/**
 * On a phone, animations run on their own thread, with copies of their functions. Here they run on the same thread as
 * the app's code. So `__remoteFunction` marks all functions as already copied, and the global `jest` makes animations
 * render as in Jest.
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
