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
  /** Where the station's own key is described, from the checkout; without it a release has the developers' key. */
  signingFile?: string
}

const { ensureToolsAvailable, getMainActivityOrThrow, getMainApplicationOrThrow } = AndroidConfig.Manifest

/** Where the recommendations keep their Android library. */
const repositories = [{ url: 'https://taboolapublic.jfrog.io/artifactory/mobile-release' }]

/** The notification icon and channels, what shows before the app draws, and what a new phone gets of the old one. */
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

/** Without an app id the ads SDK would end the app as soon as it starts. */
const startOfAds = {
  $: { 'android:name': 'com.google.android.gms.ads.MobileAdsInitProvider', 'tools:node': 'remove' },
}

/** Its address holds the identity provider's domain: without one, Gradle stops. */
const returnFromSignIn = {
  $: { 'android:name': 'com.auth0.android.provider.RedirectActivity', 'tools:node': 'remove' },
}

/** Libraries bring values of their own: their backup rules are for their data alone. */
const applicationSettings = {
  'android:fullBackupContent': '@xml/backup_rules',
  'android:dataExtractionRules': '@xml/data_extraction_rules',
  // The app is English, also on a phone that reads from right to left.
  'android:supportsRtl': 'false',
  // The comments' package asks for the newer way back, which React Native only hears from Android 16 on.
  'tools:replace':
    'android:fullBackupContent,android:dataExtractionRules,android:supportsRtl,android:enableOnBackInvokedCallback',
}

/** A change that is not in the window's list makes Android open it anew, and the open story is gone. */
const moreConfigChanges =
  '|fontScale|fontWeightAdjustment|density|colorMode|locale|layoutDirection|navigation|touchscreen'

const withManifest: ConfigPlugin<Parts> = (config, { hasMobileAds, hasSignIn }) =>
  withAndroidManifest(config, (project) => {
    const manifest = ensureToolsAvailable(project.modResults)
    const application = getMainApplicationOrThrow(manifest)
    if (!hasMobileAds) Object.assign(application, { provider: [startOfAds] })
    if (!hasSignIn) application.activity?.push(returnFromSignIn)
    Object.assign(application.$, applicationSettings)
    getMainActivityOrThrow(manifest).$['android:configChanges'] += moreConfigChanges
    return project
  })

/** Adds to a generated file what belongs after some of its texts. */
function extend(file: { contents: string }, additions: Record<string, string>) {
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

/** Lays the app's own classes beside the generated ones, in their package. */
const withApplication: ConfigPlugin = (config) =>
  withMainApplication(config, async (project) => {
    const { path, contents } = project.modResults
    const [packageLine] = contents.match(/^package .*\n/) ?? []
    if (!packageLine) throw new Error('MainApplication is in no package')
    for (const name of (await readdir(__dirname)).filter((file) => file.endsWith('.kt'))) {
      const source = await readFile(join(__dirname, name), 'utf8')
      await writeFile(join(dirname(path), name), `${packageLine}\n${source}`)
    }
    extend(project.modResults, {
      'super.onCreate()': `
    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory(NetworkClients(this))`,
      'packages.apply {': `
          add(AppModules())`,
    })
    return project
  })

const withRulesForAll: ConfigPlugin = (config) =>
  withProjectBuildGradle(config, (project) => {
    extend(project.modResults, {
      // SDKs may be made with a later Kotlin than React Native's, which reads them all the same.
      'allprojects {': `
  tasks.withType(org.jetbrains.kotlin.gradle.tasks.KotlinCompile).configureEach {
    compilerOptions.freeCompilerArgs.add("-Xskip-metadata-version-check")
  }`,
    })
    return project
  })

const withRules: ConfigPlugin = (config) =>
  withAppBuildGradle(config, (project) => {
    extend(project.modResults, {
      // Expo's own task looks for it in another place than React Native's.
      'react {': `
    nodeExecutableAndArgs = ["node", "--require", "$rootDir/${STAMP_FILE}".toString()]
    rootProject.ext.react = [nodeExecutableAndArgs: nodeExecutableAndArgs.get()]`,
      // React Native's classes have another shape without it, and not every package gives it to its own C++.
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
    extend(project.modResults, { 'signingConfigs {': signingOf(signingFile) })
    const { contents } = project.modResults
    const signed = contents.replace(/(release \{[^}]*?signingConfig signingConfigs\.)debug/, '$1station')
    if (signed === contents) throw new Error('The release has no place for its key')
    project.modResults.contents = signed
    return project
  })

/** Those parts of the Android project that no package's own plugin makes. */
const withAndroidParts: ConfigPlugin<Parts> = (config, parts) =>
  withPlugins(config, [
    withResources,
    withRepositories,
    [withManifest, parts],
    withActivity,
    withApplication,
    withRulesForAll,
    withRules,
    [withSigning, parts],
  ])

export default withAndroidParts
