import type { Engine } from './engine'

type Work = () => void

/** Runs animations on the same thread as the app's code. A phone has a second thread for animations. */
export function addWorklets({ globals, schedule }: Engine) {
  const identity = (value: unknown) => value
  const known: Record<string, unknown> = {
    scheduleOnUI: (jobs: Work[]) => schedule(() => jobs.forEach((job) => job())),
    runOnUISync() {},
  }
  // Functions with this property are not copied for a second thread.
  Object.assign((globals.Function as FunctionConstructor).prototype, { __remoteFunction: true })
  Object.assign(globals, {
    __workletsModuleProxy: new Proxy(known, { get: (_, name) => known[String(name)] ?? identity }),
    __serializer: identity,
    _getAnimationTimestamp: () => performance.now(),
    // If this global exists, Reanimated runs without its native code, as in unit tests.
    jest: { isMockFunction: () => false },
  })
}
