module.exports = function (api) {
  const isBrowser = api.caller((caller) => caller?.platform === 'web')
  return {
    presets: [
      ['babel-preset-expo', { jsxImportSource: 'nativewind', native: { lazyImports: () => true } }],
      'nativewind/babel',
    ],
    // Plugins run before presets. The preset's own worklets plugin doesn't know the platform, and would leave data that
    // only Android needs in the browser's bundle.
    plugins: isBrowser ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : [],
    // Jest can't run `import()` natively.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  }
}
