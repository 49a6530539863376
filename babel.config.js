/**
 * The worklets plugin changes its own options with each file. Inside a preset, the options aren't part of Jest's cache
 * key. Otherwise, Jest would compile all files again in every run.
 */
const browserWorklets = () => ({ plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] })

module.exports = function (api) {
  const isBrowser = api.caller((caller) => caller?.platform === 'web')
  return {
    presets: [
      ['babel-preset-expo', { jsxImportSource: 'nativewind', native: { lazyImports: () => true } }],
      'nativewind/babel',
      // Presets run last to first. The worklets plugin in babel-preset-expo doesn't know the platform, and would leave
      // data that only Android needs in the browser's bundle.
      ...(isBrowser ? [browserWorklets] : []),
    ],
    // Jest can't run `import()` natively.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  }
}
