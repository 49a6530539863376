import { cp } from 'node:fs/promises'
import { join } from 'node:path'
import {
  AndroidConfig,
  withAndroidManifest,
  withDangerousMod,
  withGradleProperties,
  type ConfigPlugin,
} from 'expo/config-plugins'

type Parts = { bitmovinLicenseKey?: string; hasMobileAds: boolean }

const { addMetaDataItemToMainApplication, ensureToolsAvailable, getMainApplicationOrThrow } =
  AndroidConfig.Manifest

/** Where the player and the recommendations keep their Android libraries. */
const repositories = [
  { url: 'https://artifacts.bitmovin.com/artifactory/public-releases' },
  { url: 'https://taboolapublic.jfrog.io/artifactory/mobile-release' },
]

/** The notification icon and channels, and what shows before the app draws. */
const withResources: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'android',
    async (project) => {
      const resources = join(project.modRequest.platformProjectRoot, 'app/src/main/res')
      await cp(join(__dirname, 'res'), resources, { recursive: true })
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

const withManifest: ConfigPlugin<Parts> = (config, { bitmovinLicenseKey, hasMobileAds }) =>
  withAndroidManifest(config, (project) => {
    const application = getMainApplicationOrThrow(ensureToolsAvailable(project.modResults))
    if (bitmovinLicenseKey)
      addMetaDataItemToMainApplication(application, 'BITMOVIN_PLAYER_LICENSE_KEY', bitmovinLicenseKey)
    if (!hasMobileAds) Object.assign(application, { provider: [startOfAds] })
    return project
  })

/** Those parts of the Android project that no package's own plugin makes. */
const withAndroidParts: ConfigPlugin<Parts> = (config, parts) =>
  withManifest(withRepositories(withResources(config)), parts)

export default withAndroidParts
