module.exports = function (api) {
  const isBrowser = api.caller((caller) => caller?.platform === 'web')
  return {
    presets: [
      ['babel-preset-expo', { jsxImportSource: 'nativewind', native: { lazyImports: () => true } }],
      'nativewind/babel',
    ],
    // It runs before the presets' own, which know nothing of the platform.
    plugins: isBrowser ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : [],
    // Jest has no `import()` of its own.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  }
}
