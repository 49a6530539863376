const { getConfig } = require('expo/config')
const { transformIgnorePatterns } = require('jest-expo/web/jest-preset')

// A time zone far from UTC, which most servers use. Otherwise, a time that is wrongly shown in UTC looks right.
process.env.TZ ??= 'America/Los_Angeles'

/** Unit tests run in the environment of the browser build, so `.web` files take precedence. */
module.exports = {
  preset: 'jest-expo/web',
  // Restarts workers that use more memory than this. On a busy machine, larger workers can exit so slowly that Jest
  // warns about leaking tests.
  workerIdleMemoryLimit: '400MB',
  testMatch: ['<rootDir>/{src,stations,phone,local-services,tests}/**/*.test.{ts,tsx}'],
  setupFiles: ['<rootDir>/jest.setup.js'],
  setupFilesAfterEnv: [],
  // On a busy machine, mounting the whole app takes long, especially in a first run, which also compiles all files.
  testTimeout: 120_000,
  // Jest can't load ES modules, so it has to compile these packages, which the HTML renderer needs.
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!', '(?!stringify-entities|character-entities|'),
  ),
  moduleNameMapper: {
    '\\.css$': '<rootDir>/jest.emptyStyle.js',
    // Precompiled packages import `react-native`. Replace it, as the browser build does.
    '^react-native$': 'react-native-web',
  },
  // Adds the manifest to Jest's cache key, because compiled files contain the manifest. No test reads this value.
  globals: { manifest: getConfig(__dirname, { isPublicConfig: true }).exp },
}
