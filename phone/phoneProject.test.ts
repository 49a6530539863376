import { execFileSync } from 'node:child_process'
import {
  cpSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs'
import { tmpdir } from 'node:os'
import { dirname, join, resolve } from 'node:path'

const root = resolve(__dirname, '..')
const folders: string[] = []
/** Folders with the stations' keys. `makeProject` doesn't copy them, because real keys would change the results. */
const keys = ['firebase', 'signing'].map((name) => join(root, 'phone', name))

/** Evaluates `app.config.ts` as a Gradle build does. Returns the configuration that Gradle adds to the app. */
function readAppConfig(folder: string, env: Record<string, string>) {
  const script = join(root, 'node_modules/expo-constants/scripts/getAppConfig.js')
  execFileSync(process.execPath, ['--require', join(folder, 'made-from.js'), script, folder, folder], {
    cwd: folder,
    stdio: 'pipe',
    env: { ...process.env, ...env },
  })
  return JSON.parse(readFileSync(join(folder, 'app.config'), 'utf8'))
}

/** Generates the Android project of a station in a temporary folder, so that the checkout stays unchanged. */
function makeProject(station: string, ownFiles: Record<string, string> = {}) {
  const folder = mkdtempSync(join(tmpdir(), `${station}-`))
  folders.push(folder)
  for (const name of [
    'package.json',
    'package-lock.json',
    'tsconfig.json',
    'app.config.ts',
    'phone',
    'stations',
  ])
    cpSync(join(root, name), join(folder, name), {
      recursive: true,
      filter: (path) => !keys.includes(path),
    })
  symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'))
  for (const [name, content] of Object.entries(ownFiles)) {
    mkdirSync(join(folder, 'phone', dirname(name)), { recursive: true })
    writeFileSync(join(folder, 'phone', name), content)
  }

  execFileSync(
    process.execPath,
    [require.resolve('expo/bin/cli'), 'prebuild', '--platform', 'android', '--no-install'],
    {
      cwd: folder,
      stdio: 'pipe',
      env: {
        ...process.env,
        NODE_ENV: 'production',
        STATION: station,
        VERSION_CODE: '42',
        CI: '1',
        EXPO_OFFLINE: '1',
        EXPO_NO_TELEMETRY: '1',
      },
    },
  )
  const read = (path: string) => readFileSync(join(folder, 'android', path), 'utf8')
  return {
    folder: join(folder, 'android'),
    read,
    manifest: read('app/src/main/AndroidManifest.xml'),
    hasResource: (path: string) => existsSync(join(folder, 'android/app/src/main/res', path)),
  }
}

/** Attributes that the manifests of packages set for the whole app, such as `android:allowBackup="true"`. */
const packageSettings = () =>
  Object.keys(JSON.parse(readFileSync(join(root, 'package.json'), 'utf8')).dependencies)
    .map((name) => join(root, 'node_modules', name, 'android/src/main/AndroidManifest.xml'))
    .filter(existsSync)
    .flatMap((file) => readFileSync(file, 'utf8').match(/<application[^>]*>/) ?? [])
    .flatMap((application) => application.match(/android:\w+="[^"]*"/g) ?? [])

jest.setTimeout(300_000)
afterAll(() => folders.forEach((folder) => rmSync(folder, { recursive: true })))

it('generates the Android project of a station without keys for Android services', () => {
  const station = readFileSync(join(root, 'stations/demo.ts'), 'utf8')
  const { manifest, hasResource, read } = makeProject('demo', {
    '../stations/demo.ts': station.replace(/auth0\w+: .*/g, ''),
  })
  expect(manifest).toMatch(/<intent-filter android:autoVerify="true"[^]*?android:host="www.example.com"/)
  expect(manifest).toContain('com.google.android.gms.permission.AD_ID')
  expect(manifest).toContain('https://updates.brakmont.example/kpal')
  expect(manifest).toMatch(/MobileAdsInitProvider" tools:node="remove"/)
  expect(manifest).toMatch(/auth0.android.provider.RedirectActivity" tools:node="remove"/)
  expect(manifest).not.toMatch(/geo.API_KEY|LICENSE_KEY/)
  expect(manifest).toMatch(/SYSTEM_ALERT_WINDOW" tools:node="remove"/)
  expect(manifest).toMatch(/android:allowBackup="true"[^>]*"@xml\/backup_rules"/)
  // Links open `MainActivity` directly. The launcher icon opens another activity, which then starts `MainActivity`.
  expect(manifest).toMatch(/".MainActivity"[^>]+\bfontScale\b[^>]+>\s*<intent-filter android:autoVerify/)
  expect(manifest.match(/category.LAUNCHER/g)).toHaveLength(1)
  const [ownSettings = '', replaced = ''] = manifest.match(/<application[^>]*tools:replace="([^"]*)"[^>]*>/)!
  for (const setting of packageSettings())
    // Without `tools:replace`, Gradle uses a package's value for the whole app, or fails if the app sets another value.
    if (!replaced.includes(setting.split('=')[0]!)) expect(ownSettings).toContain(setting)
  expect(read('build.gradle')).not.toContain('google-services')
  expect(read('app/build.gradle')).toMatch(/versionCode 42\b/)
  expect(read('app/build.gradle')).not.toContain('signingConfigs.station')
  for (const resource of [
    'mipmap-anydpi-v26/ic_launcher.xml',
    'mipmap-xxhdpi/ic_launcher_foreground.webp',
    'drawable-anydpi/splashscreen_logo.xml',
    'drawable/ic_notification_icon.xml',
    'xml/ua_custom_notification_channels.xml',
  ])
    expect([resource, hasResource(resource)]).toEqual([resource, true])
})

it('generates the Android project of a station with all keys', () => {
  const { folder, manifest, read } = makeProject('kwzq', {
    'firebase/kwzq.json': '{}',
    'signing/kwzq.properties': '',
  })
  expect(manifest).toContain('android:host="www.kwzq.example"')
  expect(manifest).toMatch(/gms.ads.APPLICATION_ID" android:value="ca-app-pub-\d+~\d+"/)
  expect(manifest).not.toContain('MobileAdsInitProvider')
  expect(manifest).toContain('android:value="kwzq-maps-key"')
  expect(read('app/build.gradle')).toMatch(/google-services[^]*crashlytics/)
  expect(read('app/build.gradle')).toMatch(/ debug \{\s+signingConfig signingConfigs.debug/)
  expect(read('app/build.gradle')).toMatch(/ release \{[^}]*signingConfig signingConfigs.station/)

  // Over-the-air updates only reach the build with this runtime version.
  expect(read('app/src/main/res/values/strings.xml')).toContain('>1.0.0(42)<')
  // The project keeps the variables that it was generated with, whatever the environment of later builds contains.
  expect(read('app/build.gradle')).toContain('"--require", "$rootDir/made-from.js"')
  expect(readAppConfig(folder, { STATION: 'demo', VERSION_CODE: '7', DATA_SOURCE: 'MOCK' })).toMatchObject({
    name: 'KWZQ 12',
    extra: { ENVIRONMENT: 'Release', baseSiteUrl: 'https://www.kwzq.example', android: { versionCode: 42 } },
  })
})
