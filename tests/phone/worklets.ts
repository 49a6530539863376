import type { Engine } from './engine'

type Work = () => void

/**
 * Animations have a thread of their own on a phone, which gets copies of their functions. Here they run with the app's
 * code: functions count as copied, and the animations draw as they do in tests.
 */
export function addWorklets({ globals, later }: Engine) {
  const asIs = (value: unknown) => value
  const known: Record<string, unknown> = {
    scheduleOnUI: (jobs: Work[]) => later(() => jobs.forEach((job) => job())),
    runOnUISync() {},
  }
  Object.assign((globals.Function as FunctionConstructor).prototype, { __remoteFunction: true })
  Object.assign(globals, {
    __workletsModuleProxy: new Proxy(known, { get: (_, name) => known[String(name)] ?? asIs }),
    __serializer: asIs,
    _getAnimationTimestamp: () => performance.now(),
    jest: { isMockFunction: () => false },
  })
}
