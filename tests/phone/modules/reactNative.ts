/*
 * Builds the table of native modules by name. Those in `STUBBED_MODULES` get no behaviour beyond
 * empty constants, while others answer with fixed values, many taken from `device`. Work that the
 * app hands over as a callback, such as microtasks and idle callbacks, goes back through the
 * engine's `run` or `schedule`. The colour scheme is fixed when the table is created, so
 * `getColorScheme` keeps giving the initial one.
 */
import { device } from '../device'
import type { Engine } from '../engine'
import { stubModule } from './stubModule'
import { createStorage } from './storage'

export type ColorScheme = 'light' | 'dark'

const { width, height, density, statusBar, navigationBar } = device
/**
 * Android counts 160 dots per inch as density 1, so a density of 3 would give 480 here. Sizes in
 * `points` are independent of density; `pixels` multiplies them by it.
 */
const points = { width, height, scale: density, fontScale: 1, densityDpi: density * 160 }
const pixels = { ...points, width: width * density, height: height * density }

/** Modules that have to exist, but whose results the app doesn't depend on. */
const STUBBED_MODULES = [
  'ExceptionsManager',
  'KeyboardObserver',
  'NativeAnimatedModule',
  'NativeRNFBTurboApp',
  'ReactNativeBlobUtil',
  'RNCWebViewModule',
  'RNGestureHandlerModule',
  'RNMapsAirModule',
  'ShareModule',
  'SoundManager',
]

/**
 * These methods answer through a callback instead of a promise, so the default of a stub wouldn't
 * reach the app.
 */
const reportFalse = (tell: (answer: boolean) => void) => tell(false)

/** Simulates the native modules of React Native and of some other packages. */
export const createModules = ({ schedule, run }: Engine, scheme: ColorScheme) => ({
  ...Object.fromEntries(STUBBED_MODULES.map((name) => [name, stubModule({ getConstants: () => ({}) })])),
  AccessibilityInfo: stubModule({
    isReduceMotionEnabled: reportFalse,
    isTouchExplorationEnabled: reportFalse,
  }),
  Appearance: stubModule({ getColorScheme: () => scheme }),
  AppState: stubModule({
    getConstants: () => ({ initialAppState: 'active' }),
    // Must agree with `initialAppState` above: the same state is reported once as a constant and
    // once through a callback, under different keys.
    getCurrentAppState: (tell: (state: object) => void) => tell({ app_state: 'active' }),
  }),
  DeviceInfo: {
    getConstants: () => ({
      Dimensions: {
        window: points,
        screen: points,
        windowPhysicalPixels: pixels,
        screenPhysicalPixels: pixels,
      },
      isEdgeToEdge: true,
    }),
  },
  I18nManager: { getConstants: () => ({ isRTL: false, localeIdentifier: 'en_US' }) },
  ImageLoader: stubModule({ getSize: async () => ({ width: 320, height: 180 }) }),
  NativeMicrotasksCxx: { queueMicrotask: (work: () => void) => queueMicrotask(() => run(work)) },
  NativeIdleCallbacksCxx: {
    requestIdleCallback: (work: (deadline: object) => void) =>
      schedule(() => work({ didTimeout: false, timeRemaining: () => 20 })),
  },
  NativeReactNativeFeatureFlagsCxx: new Proxy({}, { get: () => () => false }),
  PlatformConstants: {
    getConstants: () => ({
      reactNativeVersion: { major: 0, minor: 86, patch: 3 },
      Version: 35,
      uiMode: 'normal',
    }),
  },
  RNCAsyncStorage: createStorage(),
  RNCSafeAreaContext: {
    // The frame covers the full window, and the insets mark the parts of it under the system bars;
    // they aren't subtracted from its height.
    getConstants: () => ({
      initialWindowMetrics: {
        insets: { top: statusBar, bottom: navigationBar, left: 0, right: 0 },
        frame: { x: 0, y: 0, width, height },
      },
    }),
  },
  SourceCode: { getConstants: () => ({ scriptURL: null }) },
})
