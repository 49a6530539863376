import { existsSync } from 'node:fs'
import { join } from 'node:path'
import type { ExpoConfig } from 'expo/config'
import { hosts } from '../stations/hosts'
import type { ColorSchemeName, Station } from '../stations/types'
import { buildVariables } from './buildVariables'

/** Background colours of the app icons. They are dark enough for the icons' white symbols. */
const iconBackgrounds: Record<ColorSchemeName, string> = {
  blue: '#0A4595',
  green: '#195425',
  grey: '#2C2C2C',
  red: '#A5121B',
}

/** Expo configuration of a station's Android project. Omits services for which the station has no key. */
export function phoneProject({ androidPackage, config: station }: Station) {
  const { flavor, associatedDomain, auth0Domain, googleMapsKey, mobileAdsAppId } = station
  const icon = `./phone/icons/${flavor}.png`
  if (!existsSync(join(__dirname, '..', icon))) throw new Error(`Station "${flavor}" has no icon: ${icon}`)
  const firebaseFile = join(__dirname, 'firebase', `${flavor}.json`)
  const hasFirebase = existsSync(firebaseFile)
  const signingFile = `phone/signing/${flavor}.properties`
  const isSigned = existsSync(join(__dirname, '..', signingFile))

  return {
    updates: { url: `${hosts.appUpdates}/${flavor}` },
    // Over-the-air updates only reach the build whose native code they were made for.
    runtimeVersion: { policy: 'nativeVersion' },
    android: {
      package: androidPackage,
      versionCode: Number(buildVariables.VERSION_CODE),
      adaptiveIcon: {
        foregroundImage: icon,
        monochromeImage: icon,
        backgroundColor: iconBackgrounds[station.theme],
      },
      permissions: ['com.google.android.gms.permission.AD_ID'],
      // Only debug builds need this permission. They request it in their own manifest.
      blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'],
      intentFilters: associatedDomain
        ? [
            {
              autoVerify: true,
              action: 'VIEW',
              category: ['BROWSABLE', 'DEFAULT'],
              data: { scheme: 'https', host: associatedDomain },
            },
          ]
        : [],
      googleServicesFile: hasFirebase ? firebaseFile : undefined,
    },
    plugins: [
      'expo-font',
      ['expo-secure-store', { configureAndroidBackup: false }],
      ['react-native-video', { enableADSExtension: true }],
      // Keeps the sign-in page open when readers leave the app to get a code from their mail. Without this option, a
      // tap on the app's icon would close the page.
      ['expo-web-browser', { experimentalLauncherActivity: true }],
      [
        './phone/withAndroidParts.ts',
        { hasMobileAds: !!mobileAdsAppId, hasSignIn: !!auth0Domain, ...(isSigned && { signingFile }) },
      ],
      ...(auth0Domain ? [['react-native-auth0', { domain: auth0Domain, customScheme: 'https' }]] : []),
      ...(googleMapsKey ? [['react-native-maps', { androidGoogleMapsApiKey: googleMapsKey }]] : []),
      // There is no iOS app, but without an id for iOS the plugin prints a warning.
      ...(mobileAdsAppId
        ? [['react-native-google-mobile-ads', { androidAppId: mobileAdsAppId, iosAppId: mobileAdsAppId }]]
        : []),
      ...(hasFirebase
        ? ['app', 'analytics', 'crashlytics'].map((name) => `@react-native-firebase/${name}`)
        : []),
    ] as ExpoConfig['plugins'],
  } satisfies Partial<ExpoConfig>
}
