/**
 * Preset that contains only the worklets plugin. The plugin changes its own options with each file. Without the preset,
 * these options would be part of Jest's cache key, so Jest would compile all files again in every run.
 */
const browserWorklets = () => ({ plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] })

module.exports = function (api) {
  const isBrowser = api.caller((caller) => caller?.platform === 'web')
  return {
    presets: [
      ['babel-preset-expo', { jsxImportSource: 'nativewind', native: { lazyImports: () => true } }],
      'nativewind/babel',
      // Omits data that only Android needs. Keep this preset last: Babel runs the last preset first, and
      // `babel-preset-expo` would include the data.
      ...(isBrowser ? [browserWorklets] : []),
    ],
    // Jest can't run `import()` natively.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  }
}
