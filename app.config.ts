import 'tsx/cjs'
import type { ExpoConfig } from 'expo/config'
import { buildVariables } from './phone/buildVariables'
import { phoneProject } from './phone/phoneProject'
import { chooseStation } from './stations'

const station = chooseStation(buildVariables.STATION)
const phone = phoneProject(station)
const { package: androidPackage, versionCode } = phone.android

const config: ExpoConfig = {
  ...phone,
  name: station.config.displayName ?? 'News',
  slug: 'local-news',
  version: '1.0.0',
  userInterfaceStyle: 'automatic',
  web: { bundler: 'metro', output: 'single' },
  extra: {
    ...station.config,
    // The browser's manifest leaves `android` out, so the app reads it here.
    android: { package: androidPackage, versionCode },
    dataSource: buildVariables.DATA_SOURCE || station.config.dataSource,
    // The app has no file router; unless told, the development server takes `src/app` for one.
    router: { root: 'app' },
  },
}
export default config
