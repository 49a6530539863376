import { version } from 'react'
import { Text, View } from 'react-native'
import {
  selectAppVersion,
  selectAssociatedDomain,
  selectBaseSiteUrl,
  selectBuildType,
  selectBundleId,
  selectFlavor,
  selectFullAppVersion,
  selectSiteSlug,
} from '@/config'
import { selectBaseurlOverride } from '@/data/config'
import { useAppSelector } from '@/data/hooks'

/** Lists the version, station and URLs of this build. */
export function BuildInformation() {
  // Render again when a developer selects another backend, because this also changes the URL of the station's website.
  // That URL is not in the store.
  useAppSelector(selectBaseurlOverride)
  const lines = [
    `React ${version}`,
    `App version: ${selectAppVersion()} (production)`,
    `Site Slug: ${selectSiteSlug()}`,
    `Base Site Url: ${selectBaseSiteUrl()}`,
    `Flavor: ${selectFlavor()}`,
    `Build Type: ${selectBuildType()}`,
    `Application ID: ${selectBundleId()}`,
    `Version Name: ${selectAppVersion()}`,
    `Version Code: ${selectFullAppVersion()}`,
    `Associated Domain: ${selectAssociatedDomain()}`,
  ]
  return (
    <View>
      {lines.map((line) => (
        <Text key={line} selectable className="text-sm leading-6 text-text">
          {line}
        </Text>
      ))}
    </View>
  )
}
