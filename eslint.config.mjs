import { readdirSync } from 'node:fs'
import tseslint from 'typescript-eslint'
import { importX } from 'eslint-plugin-import-x'
import { createTypeScriptImportResolver } from 'eslint-import-resolver-typescript'
import reactHooks from 'eslint-plugin-react-hooks'

/** A folder of `src` imports only from itself and from those before it in this list. */
const layers = [
  'lib',
  'platform',
  'navigation',
  'config',
  'theme',
  'services',
  'data',
  'components',
  'screens',
  'app',
]

const direction = layers.flatMap((layer, at) => {
  const later = layers.slice(at + 1)
  return later.length === 0
    ? []
    : [
        {
          target: `./src/${layer}`,
          from: later.map((name) => `./src/${name}`),
          message: `"${layer}" lies below: hand it a function instead.`,
        },
      ]
})

const screensApart = readdirSync('./src/screens', { withFileTypes: true })
  .filter((entry) => entry.isDirectory())
  .map(({ name }) => ({
    target: `./src/screens/${name}`,
    from: './src/screens',
    except: [`./${name}`],
    message: 'One screen never imports another.',
  }))

/** The SDKs of phone facilities and outside services; only `src/platform` talks to them. */
const sdks = [
  '@launchdarkly/*',
  '@react-native-firebase/*',
  '@ua/*',
  '@taboola/*',
  'react-native-auth0',
  'react-native-google-mobile-ads',
  'bitmovin-player-react-native',
  'react-native-maps',
  'react-native-webview',
  '@react-native-async-storage/*',
  'expo-application',
  'expo-device',
  'expo-location',
  'expo-navigation-bar',
  'expo-screen-orientation',
  'expo-secure-store',
  'expo-sharing',
  'expo-sqlite',
  'expo-tracking-transparency',
  'expo-updates',
  'expo-web-browser',
]

export default tseslint.config(
  { ignores: ['node_modules', 'dist', 'android', 'public', '**/*.js', '**/*.d.ts'] },
  ...tseslint.configs.recommended,
  reactHooks.configs.flat['recommended-latest'] ?? reactHooks.configs['recommended-latest'],
  {
    plugins: { 'import-x': importX },
    settings: {
      'import-x/resolver-next': [createTypeScriptImportResolver({ project: './tsconfig.json' })],
      'import-x/parsers': { '@typescript-eslint/parser': ['.ts', '.tsx'] },
    },
    rules: {
      'import-x/no-cycle': ['error', { ignoreExternal: true }],
      'import-x/no-restricted-paths': ['error', { zones: [...direction, ...screensApart] }],
      '@typescript-eslint/consistent-type-imports': 'error',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', varsIgnorePattern: '^_' }],
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['src/platform/**', '**/*.test.*'],
    rules: {
      'no-restricted-imports': [
        'error',
        { patterns: [{ group: sdks, message: 'Only src/platform talks to an SDK.' }] },
      ],
    },
  },
  {
    files: ['src/mocks/**/*.{ts,tsx}'],
    ignores: ['**/*.test.*'],
    rules: {
      '@typescript-eslint/no-restricted-imports': [
        'error',
        {
          patterns: [
            { group: ['@/data/*', '@/components/*', '@/screens/*', '@/app/*'], allowTypeImports: true },
          ],
        },
      ],
    },
  },
)
