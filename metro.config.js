const { getConfig } = require('expo/config')
const { getDefaultConfig } = require('expo/metro-config')
const { withNativeWind } = require('nativewind/metro')

const config = getDefaultConfig(__dirname)
// The browser bundle has the manifest compiled in: another station must not find this one's in the cache.
config.cacheVersion = JSON.stringify(getConfig(__dirname, { isPublicConfig: true }).exp)

module.exports = withNativeWind(config, {
  input: './src/theme/global.css',
  disableTypeScriptGeneration: true,
  // As in a browser: the texts of both have one size.
  inlineRem: 16,
})
