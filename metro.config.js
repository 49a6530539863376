const { getConfig } = require('expo/config')
const { getDefaultConfig } = require('expo/metro-config')
const { withNativeWind } = require('nativewind/metro')

const config = getDefaultConfig(__dirname)
const { exp: manifest } = getConfig(__dirname, { isPublicConfig: true })
// Bundles have the manifest and the public variables compiled in: a build for another station or
// with other variables must not find this one's in the cache.
config.cacheVersion = JSON.stringify([
  manifest,
  Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_')),
])
// The browser's SQLite.
config.resolver.assetExts.push('wasm')

// Invented content is for developers, tests and mock builds: a release holds none of it.
const keepsMocks = manifest.extra.dataSource === 'MOCK' || !!process.env.EXPO_PUBLIC_SIMULATOR
config.resolver.resolveRequest = (context, name, platform) =>
  name.startsWith('@/mocks/') && !context.dev && !keepsMocks
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform)

module.exports = withNativeWind(config, {
  input: './src/theme/global.css',
  disableTypeScriptGeneration: true,
  // As in a browser: the texts of both have one size.
  inlineRem: 16,
})
