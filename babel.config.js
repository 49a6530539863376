/**
 * Wraps the worklets plugin in a preset, which keeps its options out of Jest's cache key. The plugin changes them with
 * each file, so Jest would otherwise compile all files again in every run.
 */
const browserWorklets = () => ({ plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] })

module.exports = function (api) {
  const isBrowser = api.caller((caller) => caller?.platform === 'web')
  return {
    presets: [
      ['babel-preset-expo', { jsxImportSource: 'nativewind', native: { lazyImports: () => true } }],
      'nativewind/babel',
      // Presets run last to first, so this plugin runs before the worklets plugin in `babel-preset-expo`. That plugin
      // doesn't know the platform, and would leave data that only Android needs in the browser's bundle.
      ...(isBrowser ? [browserWorklets] : []),
    ],
    // Jest can't run `import()` natively.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  }
}
