const { getConfig } = require('expo/config')
const { transformIgnorePatterns } = require('jest-expo/web/jest-preset')

/** Unit tests run as the browser build does: `.web` files win. */
module.exports = {
  preset: 'jest-expo/web',
  testMatch: ['<rootDir>/{src,stations,phone,local-services,tests}/**/*.test.{ts,tsx}'],
  setupFiles: ['<rootDir>/jest.setup.js'],
  setupFilesAfterEnv: [],
  // A busy machine mounts the whole app slowly.
  testTimeout: 30_000,
  // The renderer of HTML brings two packages that are not compiled for tests.
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!', '(?!stringify-entities|character-entities|'),
  ),
  moduleNameMapper: {
    '\\.css$': '<rootDir>/jest.emptyStyle.js',
    // Compiled packages ask for it by its own name.
    '^react-native$': 'react-native-web',
  },
  // The manifest is compiled into the tests; named here, a change of it makes their cache stale.
  globals: { manifest: getConfig(__dirname, { isPublicConfig: true }).exp },
}
