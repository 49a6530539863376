import 'tsx/cjs'
import type { ExpoConfig } from 'expo/config'
import { chooseStation } from './stations'

const { config: station, androidPackage } = chooseStation(process.env.STATION)
const android = { package: androidPackage, versionCode: 1 }

/** Only a station with an identity provider has a page to come back from. */
const signInPlugin: ExpoConfig['plugins'] = station.auth0Domain
  ? [['react-native-auth0', { domain: station.auth0Domain, customScheme: 'https' }]]
  : []

const config: ExpoConfig = {
  name: station.displayName ?? 'News',
  slug: 'local-news',
  version: '1.0.0',
  userInterfaceStyle: 'automatic',
  android,
  web: { bundler: 'metro', output: 'single' },
  plugins: ['expo-font', 'expo-secure-store', ...signInPlugin],
  // The browser's manifest leaves `android` out, so the app reads it here.
  extra: {
    ...station,
    android,
    dataSource: process.env.DATA_SOURCE ?? station.dataSource,
    // The app has no file router; unless told, the development server takes `src/app` for one.
    router: { root: 'app' },
  },
}
export default config
