import { cp } from 'node:fs/promises'
import { join } from 'node:path'
import {
  AndroidConfig,
  withAndroidManifest,
  withDangerousMod,
  withGradleProperties,
  type ConfigPlugin,
} from 'expo/config-plugins'

type Parts = { hasMobileAds: boolean }

const { ensureToolsAvailable, getMainApplicationOrThrow } = AndroidConfig.Manifest

/** Where the recommendations keep their Android library. */
const repositories = [{ url: 'https://taboolapublic.jfrog.io/artifactory/mobile-release' }]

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

const withManifest: ConfigPlugin<Parts> = (config, { hasMobileAds }) =>
  withAndroidManifest(config, (project) => {
    const application = getMainApplicationOrThrow(ensureToolsAvailable(project.modResults))
    if (!hasMobileAds) Object.assign(application, { provider: [startOfAds] })
    return project
  })

/** Those parts of the Android project that no package's own plugin makes. */
const withAndroidParts: ConfigPlugin<Parts> = (config, parts) =>
  withManifest(withRepositories(withResources(config)), parts)

export default withAndroidParts
