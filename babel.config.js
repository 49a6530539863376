/**
 * This is a preset, because the options of a plugin would be part of Jest's cache key. The worklets plugin changes its
 * options with each file, so Jest would compile all files again in every run.
 */
const browserWorklets = () => ({ plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] })

module.exports = function (api) {
  const isBrowser = api.caller((caller) => caller?.platform === 'web')
  return {
    presets: [
      ['babel-preset-expo', { jsxImportSource: 'nativewind', native: { lazyImports: () => true } }],
      'nativewind/babel',
      // Omits data that only Android needs from the browser's bundle. Presets run from last
      // to first. This preset must run before `babel-preset-expo`, which would keep the data.
      ...(isBrowser ? [browserWorklets] : []),
    ],
    // Jest can't run `import()` natively.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  }
}
