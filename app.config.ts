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
    // The browser's manifest omits the `android` section, so the app reads these values from `extra`.
    android: { package: androidPackage, versionCode },
    dataSource: buildVariables.DATA_SOURCE || station.config.dataSource,
    // The app doesn't use Expo Router, so name a folder that doesn't exist. By default, the development server would
    // treat the files in `src/app` as routes.
    router: { root: 'app' },
  },
}
export default config
