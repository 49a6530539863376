/*
 * Builds a phone out of separate simulations and runs the app's bundle on it. Each call creates
 * its own engine, screen, events and native modules, while the compiled bundle, the manifest and
 * the native view data are loaded once per process. The simulations receive each other as
 * arguments, so they are created in order of dependency and then installed as globals for the
 * bundle. The returned object lets a test act as the reader and look at the screen.
 */
import { readFileSync } from 'node:fs'
import { Script } from 'node:vm'
import { getConfig } from 'expo/config'
import { countModules } from './countModules'
import { createEngine } from './engine'
import { createEvents } from './events'
import { createLayout } from './layout'
import { createComments } from './modules/comments'
import { createDialogs } from './modules/dialogs'
import { createExpo } from './modules/expo'
import { createIdentity } from './modules/identity'
import { createNetwork } from './modules/network'
import { createPush } from './modules/push'
import { createModules, type ColorScheme } from './modules/reactNative'
import { createRecommendations } from './modules/recommendations'
import { createStatusBar } from './modules/statusBar'
import { readNativeViews } from './nativeViews'
import { createReader } from './reader'
import { createScreen } from './screen'
import { createScrolling } from './scroll'
import { createUiManager } from './uiManager'
import { addWorklets } from './worklets'

/**
 * Relative to the working directory, as are the paths for `getConfig` and `node_modules`, so the
 * process has to run from the project's root.
 */
export const BUNDLE = 'dist/android/app.js'

/** Reads the files that all simulated phones share. Only the first phone calls this function. */
const shared = () => ({
  bundle: new Script(readFileSync(BUNDLE, 'utf8'), { filename: BUNDLE }),
  manifest: getConfig('.', { isPublicConfig: true }).exp,
  nativeViews: readNativeViews(),
})
/**
 * Kept for the life of the process, so a bundle that is rebuilt meanwhile is not picked up.
 */
let installed: ReturnType<typeof shared> | undefined

export type Phone = Awaited<ReturnType<typeof startPhone>>

/** Starts the built Android app on a simulated phone. The local services replace the internet. */
export async function startPhone(servicesUrl: string, scheme: ColorScheme) {
  // No `await` comes before this assignment, so two phones started at the same time cannot both
  // load the files. If loading throws, nothing is stored and the next call tries again.
  const { bundle, manifest, nativeViews } = (installed ??= shared())
  // A fault that is reported repeatedly appears once. The caller gets this same set, so it also
  // sees faults reported after the start.
  const faults = new Set<string>()
  const onFault = (fault: string) => void faults.add(fault)

  const engine = createEngine(onFault)
  const screen = createScreen(await createLayout(onFault))
  const events = createEvents(engine, screen)
  const scrollTo = createScrolling(screen, events)
  const { manager, elements } = createUiManager(engine, screen, events, scrollTo)

  const network = createNetwork(engine, servicesUrl, onFault)
  const push = createPush(engine, manifest.android?.package)
  const comments = createComments(engine)
  const dialogs = createDialogs()
  const statusBar = createStatusBar()
  // If two entries have the same name, the later one wins, so the order of the spreads matters.
  const modules: Record<string, unknown> = {
    ...createModules(engine, scheme),
    ...network.modules,
    ...push.modules,
    ...comments.modules,
    ...dialogs.modules,
    ...statusBar.modules,
    ...createRecommendations(onFault).modules,
    ...createIdentity(network, servicesUrl).modules,
    NativeDOMCxx: elements,
  }

  addWorklets(engine)
  const ran = countModules(engine)
  Object.assign(engine.globals, {
    location: new URL(servicesUrl),
    expo: createExpo(manifest, network, nativeViews),
    nativeModuleProxy: modules,
    nativeFabricUIManager: manager,
    __nativeComponentRegistry__hasComponent: (name: string) => nativeViews.olderView(name) !== null,
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: nativeViews.olderView,
  })
  // Has to come after the globals are assigned, because the bundle's code may read them as soon as
  // it runs.
  engine.start(bundle)

  return {
    ...createReader(screen, events, scrollTo),
    screen,
    faults,
    /** Number and total size of the app's modules that have run. */
    ran,
    sendComment: comments.sendComment,
    answerDialog: dialogs.answerDialog,
    openNotification: push.openNotification,
    hasNotifications: push.hasNotifications,
    allowNotifications: push.allowNotifications,
    statusBarContent: statusBar.getContent,
    setColorScheme: (colorScheme: ColorScheme) => engine.emit('appearanceChanged', { colorScheme }),
    openLink: (url: string) => engine.emit('url', { url }),
    openWindow: engine.openWindow,
    closeWindow: engine.closeWindow,
    back: () => engine.emit('hardwareBackPress'),
    stop: engine.stop,
  }
}
