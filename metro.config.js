const { getConfig } = require('expo/config')
const { getDefaultConfig } = require('expo/metro-config')
const { withNativeWind } = require('nativewind/metro')

const config = getDefaultConfig(__dirname)
// Bundles have the manifest and the public variables compiled in: a build for another station or
// with other variables must not find this one's in the cache.
config.cacheVersion = JSON.stringify([
  getConfig(__dirname, { isPublicConfig: true }).exp,
  Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_')),
])
// The browser's SQLite.
config.resolver.assetExts.push('wasm')

module.exports = withNativeWind(config, {
  input: './src/theme/global.css',
  disableTypeScriptGeneration: true,
  // As in a browser: the texts of both have one size.
  inlineRem: 16,
})
