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
import { join, resolve } from 'node:path'

const root = resolve(__dirname, '..')
const folders: string[] = []

/** Makes a station's Android project beside the checkout, which stays as it is. */
function makeProject(station: string, firebaseFile?: string) {
  const folder = mkdtempSync(join(tmpdir(), `${station}-`))
  folders.push(folder)
  for (const name of ['package.json', 'tsconfig.json', 'app.config.ts', 'phone', 'stations'])
    cpSync(join(root, name), join(folder, name), { recursive: true })
  symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'))
  if (firebaseFile) {
    mkdirSync(join(folder, 'phone/firebase'))
    writeFileSync(join(folder, `phone/firebase/${station}.json`), firebaseFile)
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
        CI: '1',
        EXPO_OFFLINE: '1',
        EXPO_NO_TELEMETRY: '1',
      },
    },
  )
  const read = (path: string) => readFileSync(join(folder, 'android', path), 'utf8')
  return {
    read,
    manifest: read('app/src/main/AndroidManifest.xml'),
    hasResource: (path: string) => existsSync(join(folder, 'android/app/src/main/res', path)),
  }
}

jest.setTimeout(300_000)
afterAll(() => folders.forEach((folder) => rmSync(folder, { recursive: true })))

it('makes the Android project of a station without keys for the services of phones', () => {
  const { manifest, hasResource, read } = makeProject('demo')
  expect(manifest).toMatch(/<intent-filter android:autoVerify="true"[^]*?android:host="www.example.com"/)
  expect(manifest).toContain('com.google.android.gms.permission.AD_ID')
  expect(manifest).toContain('https://updates.brakmont.example/kpal')
  expect(manifest).toMatch(/MobileAdsInitProvider" tools:node="remove"/)
  expect(manifest).not.toMatch(/geo.API_KEY|LICENSE_KEY/)
  expect(read('build.gradle')).not.toContain('google-services')
  for (const resource of [
    'mipmap-anydpi-v26/ic_launcher.xml',
    'mipmap-xxhdpi/ic_launcher_foreground.webp',
    'drawable-anydpi/splashscreen_logo.xml',
    'drawable/ic_notification_icon.xml',
    'xml/ua_custom_notification_channels.xml',
  ])
    expect([resource, hasResource(resource)]).toEqual([resource, true])
})

it('makes the Android project of a station with all of them', () => {
  const { manifest, read } = makeProject('kwzq', '{}')
  expect(manifest).toContain('android:host="www.kwzq.example"')
  expect(manifest).toMatch(/gms.ads.APPLICATION_ID" android:value="ca-app-pub-\d+~\d+"/)
  expect(manifest).not.toContain('MobileAdsInitProvider')
  expect(manifest).toContain('android:value="kwzq-maps-key"')
  expect(read('app/build.gradle')).toMatch(/google-services[^]*crashlytics/)
})
