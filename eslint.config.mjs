import { readdirSync, readFileSync } from 'node:fs'
import tseslint from 'typescript-eslint'
import { importX } from 'eslint-plugin-import-x'
import { createTypeScriptImportResolver } from 'eslint-import-resolver-typescript'
import reactHooks from 'eslint-plugin-react-hooks'

/** Import order of the folders in `src`: a folder imports only from itself and from those before it in this list. */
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

const unknown = readdirSync('./src').filter((name) => ![...layers, 'mocks'].includes(name))
if (unknown.length > 0)
  throw new Error(`Give src/${unknown[0]} its place among the layers in eslint.config.mjs.`)

const direction = layers.flatMap((layer, at) => {
  const later = layers.slice(at + 1)
  if (later.includes('data')) later.push('mocks')
  return later.map((name) => ({
    target: `./src/${layer}`,
    from: `./src/${name}`,
    message: `"${layer}" lies below: hand it a function instead.`,
  }))
})

const screensApart = readdirSync('./src/screens', { withFileTypes: true })
  .filter((entry) => entry.isDirectory())
  .map(({ name }) => ({
    target: `./src/screens/${name}`,
    from: './src/screens',
    except: [`./${name}`],
    message: 'One screen never imports another.',
  }))

/** SDKs of device features and outside services. Only `src/platform` may import them. */
const sdks = `^(${[
  '@launchdarkly/.*',
  '@react-native-firebase/.*',
  '@ua/.*',
  '@taboola/.*',
  '@react-native-async-storage/.*',
  'react-native-(auth0|blob-util|google-mobile-ads|maps|openweb-sdk|pdf|webview)',
  'react-native-video',
  'hls.js',
  'expo-(application|constants|crypto|device|file-system|keep-awake|location|navigation-bar)',
  'expo-(screen-orientation|secure-store|sharing|sqlite|updates|web-browser)',
].join('|')})(/.*)?$`

const onlyPlatform = 'Only src/platform talks to the phone and to SDKs.'

const noStyleFunctions = {
  selector: `JSXAttribute[name.name='style'] > JSXExpressionContainer > ArrowFunctionExpression`,
  message: 'A phone drops the whole style: use TouchableOpacity, or the class "active:…".',
}

const noAsyncForEach = {
  selector: `CallExpression[callee.property.name='forEach'] > :function[async=true]`,
  message: '`forEach` waits for none of them: use `Promise.all`, or a loop.',
}

/**
 * Names of the selectors whose values are fixed at build time. All other selectors without arguments read flags, which
 * can change while the app runs.
 */
const buildSelectors = readFileSync('./src/config/buildConfig.ts', 'utf8').match(
  /(?<=export const )select\w+/g,
)

const followFlags = {
  selector: [
    ':matches(:function[id.name=/^(use)?[A-Z]/], VariableDeclarator[id.name=/^(use)?[A-Z]/])',
    `CallExpression[callee.name=/^select/][callee.name!=/^(${buildSelectors.join('|')})$/][arguments.length=0]`,
  ]
    .join(' ')
    // Event handlers and other inner functions may call selectors, because they read the flags each time they run.
    .concat(':not(:function :function CallExpression)'),
  message: 'An open screen would miss a change of the flag: useAppSelector(selectX).',
}

/**
 * Built-ins that the JavaScript engine on Android lacks, although TypeScript and Node accept them. Newer built-ins are
 * not in this list, because TypeScript already rejects them.
 */
const unsupportedOnAndroid = [
  { property: 'toSorted', message: "The phone's engine lacks it: [...list].sort()." },
  ...[
    'PluralRules',
    'RelativeTimeFormat',
    'ListFormat',
    'Locale',
    'DisplayNames',
    'Segmenter',
    'supportedValuesOf',
  ].map((property) => ({ object: 'Intl', property, message: "The phone's engine lacks it." })),
]

export default tseslint.config(
  { ignores: ['node_modules', 'dist', 'android', 'public', '**/*.js'] },
  ...tseslint.configs.recommended,
  {
    files: ['src/**/*.ts'],
    plugins: { 'react-hooks': reactHooks },
    rules: { 'react-hooks/rules-of-hooks': 'error', 'react-hooks/exhaustive-deps': 'warn' },
  },
  // The recommended rules run the React Compiler, which is slow, so only files with components or hooks use them.
  { files: ['**/*.tsx', '**/use*.ts'], extends: [reactHooks.configs.flat['recommended-latest']] },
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
    files: ['**/*.{ts,tsx}'],
    languageOptions: { parserOptions: { project: ['./tsconfig.web.json', './tsconfig.json'] } },
    rules: {
      '@typescript-eslint/no-floating-promises': 'error',
      '@typescript-eslint/no-misused-promises': ['error', { checksVoidReturn: false }],
    },
  },
  { rules: { 'no-restricted-syntax': ['error', noStyleFunctions, noAsyncForEach] } },
  { files: ['src/**/*.{ts,tsx}'], rules: { 'no-restricted-properties': ['error', ...unsupportedOnAndroid] } },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['src/platform/**', '**/*.test.*'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          patterns: [
            { regex: sdks, message: onlyPlatform },
            {
              regex: '^react-native$',
              importNames: ['Alert', 'AppState', 'BackHandler', 'Linking'],
              message: onlyPlatform,
            },
            {
              regex: '(^@|\\.)/mocks/',
              message: 'Load built-in answers with `await import()`, so that only mock builds carry them.',
            },
          ],
        },
      ],
      'no-restricted-syntax': [
        'error',
        noStyleFunctions,
        noAsyncForEach,
        followFlags,
        ...['[source.value', ' TemplateElement[value.raw'].map((address) => ({
          selector: `ImportExpression${address}=/${sdks.replaceAll('/', '\\/')}/]`,
          message: onlyPlatform,
        })),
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
          patterns: [{ regex: '^(@|\\.\\..*)/(data|components|screens|app)(/|$)', allowTypeImports: true }],
        },
      ],
    },
  },
)
