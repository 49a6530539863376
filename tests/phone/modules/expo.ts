/*
 * Builds the `expo` object from a table of hand-written members and fills the gaps with defaults.
 * Reading a name from `modules` calls `find`, which rejects unsuitable names, wraps the known
 * members with `moduleOf` on first use and keeps the result in `made`. State such as stored
 * secrets and files therefore lasts as long as the object that one call of `createExpo` returns.
 */
import { randomUUID, webcrypto } from 'node:crypto'
import type { ExpoConfig } from 'expo/config'
import { device } from '../device'
import type { NativeViews } from '../nativeViews'
import { createFetchModule } from './expoFetch'
import { createFileSystem } from './files'
import type { Network } from './network'
import { EventEmitter, NativeModule, SharedObject, SharedRef } from './sharedObjects'

type Known = Record<string, unknown>

function createSecureStore() {
  const secrets = new Map<string, string>()
  return {
    getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
    // The value comes before the key here, unlike in `Map.set`.
    setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
    deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
  }
}

/** Creates a native module with the members in `known`. All other methods resolve to null, other classes are empty. */
function moduleOf(known: Known = {}) {
  const module = Object.assign(new NativeModule(), known) as unknown as Known
  return new Proxy(module, {
    get(_, name) {
      // Existing members include inherited ones such as `addListener`, so events work on a module
      // that isn't in the table.
      if (typeof name !== 'string' || name in module) return Reflect.get(module, name, module)
      // The default is stored on the module, so a second read gives the same function or class.
      // The first letter decides: `getItem` would become a method, `Item` a class.
      return (module[name] = /^[A-Z]/.test(name) ? class extends SharedObject {} : async () => null)
    },
  })
}

/** Creates the global `expo` object, through which the app accesses the native modules of Expo. */
export function createExpo(manifest: ExpoConfig, network: Network, { expoView }: NativeViews) {
  const known: Record<string, Known> = {
    ExpoApplication: { applicationId: manifest.android?.package, androidId: 'phone' },
    ExpoAsset: { downloadAsync: async (url: string) => url },
    ExpoCrypto: { randomUUID, getRandomValues: (array: Uint8Array) => webcrypto.getRandomValues(array) },
    ExpoFetchModule: createFetchModule(network),
    ExpoFontLoader: { getLoadedFonts: () => [] },
    ExponentConstants: {
      manifest: JSON.stringify(manifest),
      executionEnvironment: 'standalone',
      statusBarHeight: device.statusBar,
    },
    ExpoSecureStore: createSecureStore(),
    ExpoUpdates: { isEnabled: false, manifestString: '{}', initialContext: {} },
    FileSystem: createFileSystem(),
  }
  const made = new Map<string, unknown>()
  function find(name: string) {
    // `ExponentConstants` passes because it starts with `Expo`, while `ExpoGo` or a name starting
    // with `ExpoDev` gives undefined, like a module that isn't installed.
    if (!/^Expo(?!Go|Dev)|^FileSystem/.test(name)) return undefined
    if (!made.has(name)) made.set(name, moduleOf(known[name]))
    return made.get(name)
  }
  return {
    EventEmitter,
    SharedObject,
    SharedRef,
    NativeModule,
    modules: new Proxy({}, { get: (_, name) => find(String(name)) }),
    getViewConfig: expoView,
    uuidv4: randomUUID,
  }
}
