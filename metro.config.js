const { subscribe } = require('node:diagnostics_channel')
const { tmpdir } = require('node:os')
const { join } = require('node:path')
const { FileStore } = require('@expo/metro-config/file-store')
const { getConfig } = require('expo/config')
const { getDefaultConfig } = require('expo/metro-config')
const { withNativeWind } = require('nativewind/metro')

const config = getDefaultConfig(__dirname)
const { exp: manifest } = getConfig(__dirname, { isPublicConfig: true })
// Babel inserts this manifest into the browser's app. Otherwise, it would read the station's settings only when the first
// page is opened. They could have changed by then, and would no longer match the cache key below.
process.env.APP_MANIFEST = JSON.stringify({ ...manifest, android: undefined, plugins: undefined })
// Compiled modules depend on these values. If one of them changes, Metro must not reuse modules from its cache.
config.cacheVersion = JSON.stringify([
  manifest,
  Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_')),
  // Expo's cache key changes with Babel's settings. Add it here, because NativeWind's transformer omits it.
  require(config.transformerPath).getCacheKey(config.transformer, { projectRoot: __dirname }),
])
// Each user of the computer has a cache, because other users can't write to it.
config.cacheStores = [new FileStore({ root: join(tmpdir(), `metro-cache-${process.getuid?.()}`) })]
// SQLite for the browser is a WebAssembly file.
config.resolver.assetExts.push('wasm')

// Mock data is only for development, tests and mock builds. Release builds replace it with empty modules.
const includesMocks = manifest.extra.dataSource === 'MOCK' || !!process.env.EXPO_PUBLIC_SIMULATOR
/**
 * Packages that ship as ES modules and as CommonJS. Always resolve CommonJS. Otherwise, the bundle would contain both
 * formats, because some packages import one and some the other.
 */
const dualFormatPackages = /^(entities|htmlparser2|dom(elementtype|handler|utils|-serializer))(\/|$)/

config.resolver.resolveRequest = (context, name, platform) => {
  if (name.startsWith('@/mocks/') && !context.dev && !includesMocks) return { type: 'empty' }
  const isESMImport = context.isESMImport && !dualFormatPackages.test(name)
  return context.resolveRequest({ ...context, isESMImport }, name, platform)
}

// On Android, each module runs when it is first used, so that the first screen appears sooner. Metro's import support
// would run many modules at startup, so Babel compiles the imports instead (`lazyImports` in `babel.config.js`).
config.transformer.getTransformOptions = async (_entries, { platform }) => ({
  transform: { inlineRequires: platform === 'android', experimentalImportSupport: platform !== 'android' },
})

// The development server also handles requests to the outside services, so phones and browsers need only one URL.
config.server.enhanceMiddleware = (serveApp) => {
  if (!process.env.EXPO_PUBLIC_LOCAL_SERVICES) return serveApp
  require('tsx/cjs')
  const { respond } = require('./local-services/server').createLocalServices()
  // Remove the `Origin` header. Otherwise, Metro would reject requests from iframes before the middleware below runs.
  subscribe('http.server.request.start', ({ request }) => {
    if (request.url.startsWith('/services/')) delete request.headers.origin
  })
  return (request, response, next) => {
    if (/^\/(services|control)\//.test(request.url)) return respond(request, response)
    // Lets the browser cache the icon font. Otherwise, icons would turn into empty boxes when the network is gone.
    if (/\.ttf\b/.test(request.url)) response.setHeader('cache-control', 'max-age=86400')
    return serveApp(request, response, next)
  }
}

module.exports = withNativeWind(config, {
  input: './src/theme/global.css',
  disableTypeScriptGeneration: true,
  // Pixels per rem, as in a browser. NativeWind's default on Android is 14, which makes text smaller.
  inlineRem: 16,
})
