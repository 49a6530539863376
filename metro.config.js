const { subscribe } = require('node:diagnostics_channel')
const { getConfig } = require('expo/config')
const { getDefaultConfig } = require('expo/metro-config')
const { withNativeWind } = require('nativewind/metro')

const config = getDefaultConfig(__dirname)
const { exp: manifest } = getConfig(__dirname, { isPublicConfig: true })
// Bundles have the manifest and the public variables compiled in, in the way that `babel.config.js` tells: a build
// with others must not find this one's in the cache. NativeWind's compiler would leave out the key of the bundler's own.
config.cacheVersion = JSON.stringify([
  manifest,
  Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_')),
  require(config.transformerPath).getCacheKey(config.transformer, { projectRoot: __dirname }),
])
// The browser's SQLite.
config.resolver.assetExts.push('wasm')

// Invented content is for developers, tests and mock builds: a release holds none of it.
const keepsMocks = manifest.extra.dataSource === 'MOCK' || !!process.env.EXPO_PUBLIC_SIMULATOR
/** These come in two formats; some packages ask for the one, some for the other, and the app needs one of each. */
const comesTwice = /^(entities|htmlparser2|dom(elementtype|handler|utils|-serializer))(\/|$)/

config.resolver.resolveRequest = (context, name, platform) => {
  if (name.startsWith('@/mocks/') && !context.dev && !keepsMocks) return { type: 'empty' }
  const isESMImport = context.isESMImport && !comesTwice.test(name)
  return context.resolveRequest({ ...context, isESMImport }, name, platform)
}

// A phone runs each module when something of it is first used, and shows its first screen sooner. The bundler's own
// imports would let many run at once: Babel makes them, by the `lazyImports` of `babel.config.js`.
config.transformer.getTransformOptions = async (_entries, { platform }) => ({
  transform: { inlineRequires: platform === 'android', experimentalImportSupport: platform !== 'android' },
})

// The development server answers for the outside services too: phones and browsers then need one address.
config.server.enhanceMiddleware = (serveApp) => {
  if (!process.env.EXPO_PUBLIC_LOCAL_SERVICES) return serveApp
  require('tsx/cjs')
  const { respond } = require('./local-services/server').createLocalServices()
  // Framed pages have an origin that the bundler refuses before it would ask the services.
  subscribe('http.server.request.start', ({ request }) => {
    if (request.url.startsWith('/services/')) delete request.headers.origin
  })
  return (request, response, next) => {
    if (/^\/(services|control)\//.test(request.url)) return respond(request, response)
    // Without a network, icons would be boxes.
    if (/\.ttf\b/.test(request.url)) response.setHeader('cache-control', 'max-age=86400')
    return serveApp(request, response, next)
  }
}

module.exports = withNativeWind(config, {
  input: './src/theme/global.css',
  disableTypeScriptGeneration: true,
  // As in a browser: the texts of both have one size.
  inlineRem: 16,
})
