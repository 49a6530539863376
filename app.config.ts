import 'tsx/cjs'
import type { ExpoConfig } from 'expo/config'
import { demo } from './stations/demo'

const station = demo

const config: ExpoConfig = {
  name: station.config.displayName ?? 'News',
  slug: 'local-news',
  version: '1.0.0',
  scheme: 'localnews',
  userInterfaceStyle: 'automatic',
  android: { package: station.androidPackage, versionCode: 1 },
  web: { bundler: 'metro', output: 'single' },
  plugins: ['expo-font', 'expo-secure-store', 'expo-sqlite'],
  extra: { ...station.config, dataSource: process.env.DATA_SOURCE ?? station.config.dataSource },
}
export default config
