import { cp, readdir, readFile, writeFile } from 'node:fs/promises'
import { dirname, join } from 'node:path'
import {
  AndroidConfig,
  withAndroidManifest,
  withAppBuildGradle,
  withDangerousMod,
  withGradleProperties,
  withMainActivity,
  withMainApplication,
  withPlugins,
  withProjectBuildGradle,
  type ConfigPlugin,
} from 'expo/config-plugins'
import { projectStamp, STAMP_FILE } from './projectStamp'

type Parts = {
  hasMobileAds: boolean
  hasSignIn: boolean
  /**
   * Path of the file that describes the station's signing key, relative to the checkout. Without it, releases are
   * signed with the debug key.
   */
  signingFile?: string
}

const { ensureToolsAvailable, getMainActivityOrThrow, getMainApplicationOrThrow } = AndroidConfig.Manifest

/** Maven repository of the recommendation service's Android library. */
const repositories = [{ url: 'https://taboolapublic.jfrog.io/artifactory/mobile-release' }]

/**
 * Copies the notification icon and channels, the splash screen background and the backup rules. Also writes a file that
 * records how the Android project was generated.
 */
const withResources: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'android',
    async (project) => {
      const { platformProjectRoot } = project.modRequest
      await cp(join(__dirname, 'res'), join(platformProjectRoot, 'app/src/main/res'), { recursive: true })
      await writeFile(join(platformProjectRoot, STAMP_FILE), projectStamp())
      return project
    },
  ])

const withRepositories: ConfigPlugin = (config) =>
  withGradleProperties(config, (project) => {
    AndroidConfig.BuildProperties.updateAndroidBuildProperty(
      project.modResults,
      'android.extraMavenRepos',
      JSON.stringify(repositories),
    )
    return project
  })

/** For apps without an ads id: removes the provider that starts the ads SDK, because the SDK would crash the app. */
const adsInitProvider = {
  $: { 'android:name': 'com.google.android.gms.ads.MobileAdsInitProvider', 'tools:node': 'remove' },
}

/**
 * For apps without sign-in: removes the activity that handles the end of a sign-in. Otherwise, Gradle would fail,
 * because the activity's URL requires the domain of an identity provider.
 */
const signInRedirectActivity = {
  $: { 'android:name': 'com.auth0.android.provider.RedirectActivity', 'tools:node': 'remove' },
}

/**
 * Attributes of `<application>` in the manifest. The backup rules replace those of the packages, because a package's
 * rules only cover its own data.
 */
const applicationSettings = {
  'android:fullBackupContent': '@xml/backup_rules',
  'android:dataExtractionRules': '@xml/data_extraction_rules',
  // The app is in English, so it keeps its left-to-right layout on phones with a right-to-left language.
  'android:supportsRtl': 'false',
  // Ignores the values that packages set for these attributes. For example, the comments package turns on
  // `enableOnBackInvokedCallback`, which React Native only supports from Android 16 on.
  'tools:replace':
    'android:fullBackupContent,android:dataExtractionRules,android:supportsRtl,android:enableOnBackInvokedCallback',
}

/**
 * Added to `android:configChanges`, the list of changes that don't restart the activity. A restart would close the open
 * story.
 */
const moreConfigChanges =
  '|fontScale|fontWeightAdjustment|density|colorMode|locale|layoutDirection|navigation|touchscreen'

const withManifest: ConfigPlugin<Parts> = (config, { hasMobileAds, hasSignIn }) =>
  withAndroidManifest(config, (project) => {
    const manifest = ensureToolsAvailable(project.modResults)
    const application = getMainApplicationOrThrow(manifest)
    if (!hasMobileAds) Object.assign(application, { provider: [adsInitProvider] })
    if (!hasSignIn) application.activity?.push(signInRedirectActivity)
    Object.assign(application.$, applicationSettings)
    getMainActivityOrThrow(manifest).$['android:configChanges'] += moreConfigChanges
    return project
  })

/** Inserts code into a generated file: each value of `additions` directly after the string in its key. */
function insertCode(file: { contents: string }, additions: Record<string, string>) {
  for (const [place, addition] of Object.entries(additions)) {
    if (!file.contents.includes(place)) throw new Error(`A generated file lacks "${place}"`)
    file.contents = file.contents.replace(place, () => place + addition)
  }
}

const withActivity: ConfigPlugin = (config) =>
  withMainActivity(config, (project) => {
    const { contents } = project.modResults
    project.modResults.contents = contents.replace(': ReactActivity()', ': AppActivity()')
    if (project.modResults.contents === contents) throw new Error('MainActivity is no ReactActivity')
    return project
  })

/** Copies the app's own Kotlin classes into the package of the generated ones, and registers them. */
const withApplication: ConfigPlugin = (config) =>
  withMainApplication(config, async (project) => {
    const { path, contents } = project.modResults
    const [packageLine] = contents.match(/^package .*\n/) ?? []
    if (!packageLine) throw new Error('MainApplication is in no package')
    for (const name of (await readdir(__dirname)).filter((file) => file.endsWith('.kt'))) {
      const source = await readFile(join(__dirname, name), 'utf8')
      await writeFile(join(dirname(path), name), `${packageLine}\n${source}`)
    }
    insertCode(project.modResults, {
      'super.onCreate()': `
    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory(NetworkClients(this))`,
      'packages.apply {': `
          add(AppModules())`,
    })
    return project
  })

const withProjectGradle: ConfigPlugin = (config) =>
  withProjectBuildGradle(config, (project) => {
    insertCode(project.modResults, {
      // Some SDKs are compiled with a newer Kotlin version than React Native uses. The older compiler can read these
      // SDKs if it skips its version check.
      'allprojects {': `
  tasks.withType(org.jetbrains.kotlin.gradle.tasks.KotlinCompile).configureEach {
    compilerOptions.freeCompilerArgs.add("-Xskip-metadata-version-check")
  }`,
    })
    return project
  })

const withAppGradle: ConfigPlugin = (config) =>
  withAppBuildGradle(config, (project) => {
    insertCode(project.modResults, {
      // Makes Node run `STAMP_FILE` before any other script, to restore the build variables. The second line sets the
      // same option for Expo's Gradle task.
      'react {': `
    nodeExecutableAndArgs = ["node", "--require", "$rootDir/${STAMP_FILE}".toString()]
    rootProject.ext.react = [nodeExecutableAndArgs: nodeExecutableAndArgs.get()]`,
      // React Native is compiled with this flag, which changes the memory layout of its C++ classes. Some packages
      // don't set the flag for their own code, which could crash the app at startup.
      'defaultConfig {': `
        externalNativeBuild { cmake { cppFlags '-DRN_SERIALIZABLE_STATE' } }`,
      'dependencies {': `
    implementation("com.google.android.gms:play-services-ads-identifier:18.0.1")
    implementation("com.uid2:uid2-android-sdk:1.6.0")`,
    })
    return project
  })

const signingOf = (file: string) => `
        station {
            def key = new Properties()
            new File(rootDir, '../${file}').withInputStream { key.load(it) }
            storeFile new File(rootDir, "../phone/signing/\${key.storeFile}")
            storePassword key.storePassword
            keyAlias key.keyAlias
            keyPassword key.keyPassword
        }`

const withSigning: ConfigPlugin<Parts> = (config, { signingFile }) =>
  withAppBuildGradle(config, (project) => {
    if (!signingFile) return project
    insertCode(project.modResults, { 'signingConfigs {': signingOf(signingFile) })
    const { contents } = project.modResults
    const signed = contents.replace(/(release \{[^}]*?signingConfig signingConfigs\.)debug/, '$1station')
    if (signed === contents) throw new Error('The release has no place for its key')
    project.modResults.contents = signed
    return project
  })

/** Adds the parts of the Android project that no package's config plugin creates. */
const withAndroidParts: ConfigPlugin<Parts> = (config, parts) =>
  withPlugins(config, [
    withResources,
    withRepositories,
    [withManifest, parts],
    withActivity,
    withApplication,
    withProjectGradle,
    withAppGradle,
    [withSigning, parts],
  ])

export default withAndroidParts
