import type { Engine } from './engine'

type Work = () => void

/**
 * On a phone, animations run on their own thread, with copies of their functions. Here they run together with the app's
 * code: functions count as already copied, and animations render as they do in Jest.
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
