import { types } from 'node:util'
import type { Script } from 'node:vm'
import { constants, createContext, runInContext } from 'node:vm'

/** Global object of the app's code. React Native adds the functions that native code calls. */
type Globals = Record<string, unknown> & {
  RN$AppRegistry?: { runApplication(name: string, parameters: object): void }
  RN$stopSurface?: (rootTag: number) => void
}

/**
 * Makes `instanceof Error` in the app's code accept errors that the simulation throws. The app's code runs in its own
 * context, so its `Error` class differs from that of the simulation.
 */
function shareErrors({ Error: AppError }: Globals) {
  Object.defineProperty(AppError, Symbol.hasInstance, {
    value(this: unknown, error: unknown) {
      if (this === AppError) return types.isNativeError(error)
      return Function.prototype[Symbol.hasInstance].call(this as () => void, error)
    },
  })
}

/** Removes newer language features that Node supports, but the engine on Android doesn't. */
const missing = `
  delete Array.prototype.toSorted
  delete Array.fromAsync
  delete Object.groupBy
  delete Map.groupBy
  delete globalThis.Iterator
  const iterators = Object.getPrototypeOf(Object.getPrototypeOf([][Symbol.iterator]()))
  for (const name of Object.getOwnPropertyNames(iterators)) delete iterators[name]
  const known = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales']
  for (const name of Object.getOwnPropertyNames(Intl)) if (!known.includes(name)) delete Intl[name]
`

type Emitter = { emit(event: string, ...payload: unknown[]): void }

export type Engine = ReturnType<typeof createEngine>

/**
 * Simulates the phone's JavaScript engine. Its context contains only the language itself, as on a phone: everything
 * else comes from React Native and its modules. Reports every exception of the app to `onFault`.
 */
export function createEngine(onFault: (fault: string) => void) {
  const globals = createContext(constants.DONT_CONTEXTIFY) as Globals
  const timers = new Map<number, NodeJS.Timeout>()
  const callables = new Map<string, () => Emitter>()
  let lastTimer = 0

  function run(work: () => void) {
    try {
      work()
    } catch (error) {
      onFault((error as Error).stack ?? String(error))
    }
  }

  function setTimer(work: () => void, ms = 0) {
    const id = ++lastTimer
    const fire = () => {
      timers.delete(id)
      run(work)
    }
    timers.set(id, setTimeout(fire, ms))
    return id
  }
  function repeat(work: () => void, ms: number) {
    const id = ++lastTimer
    timers.set(
      id,
      setInterval(() => run(work), ms),
    )
    return id
  }
  function clearTimer(id: number) {
    clearTimeout(timers.get(id))
    timers.delete(id)
  }

  runInContext(`{${missing}}`, globals)
  shareErrors(globals)
  Object.assign(globals, {
    setTimeout: (work: (...given: unknown[]) => void, ms?: number, ...given: unknown[]) =>
      setTimer(() => work(...given), ms),
    setInterval: repeat,
    clearTimeout: clearTimer,
    clearInterval: clearTimer,
    requestAnimationFrame: (draw: (now: number) => void) => setTimer(() => draw(performance.now()), 16),
    cancelAnimationFrame: clearTimer,
    nativePerformanceNow: () => performance.now(),
    atob,
    btoa,
    TextEncoder,
    HermesInternal: {
      hasPromise: () => true,
      useEngineQueue: () => true,
      getRuntimeProperties: () => ({}),
    },
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, find: () => Emitter) => callables.set(name, find),
    RN$handleException(error: Error) {
      onFault(error.stack ?? error.message)
      return true
    },
  })

  let rootTag = 1
  const openWindow = () =>
    run(() => globals.RN$AppRegistry!.runApplication('main', { rootTag, initialProps: {}, fabric: true }))

  return {
    globals,
    run,
    schedule: setTimer,
    /** Sends an event to the app, as native modules do. */
    emit: (event: string, ...payload: unknown[]) =>
      run(() => callables.get('RCTDeviceEventEmitter')!().emit(event, ...payload)),
    start(bundle: Script) {
      run(() => bundle.runInContext(globals))
      setTimer(openWindow)
    },
    openWindow,
    /** Closes the window while the app's code keeps running, as Android can do. */
    closeWindow() {
      run(() => globals.RN$stopSurface!(rootTag))
      // React Native recognises a root tag by its last digit, 1.
      rootTag += 10
    },
    stop() {
      for (const timer of timers.values()) clearTimeout(timer)
    },
  }
}
