import { existsSync } from 'node:fs'
import { join } from 'node:path'
import type { ExpoConfig } from 'expo/config'
import { hosts } from '../stations/hosts'
import type { ColorSchemeName, Station } from '../stations/types'
import { buildVariables } from './buildVariables'

/** Dark enough for the white figures of the icons. */
const iconBackgrounds: Record<ColorSchemeName, string> = {
  blue: '#0A4595',
  green: '#195425',
  grey: '#2C2C2C',
  red: '#A5121B',
}

/** What a station's generated Android project needs. A service for which the station has no key is left out. */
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
    // An update belongs to the build whose native side it was made for.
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
      // Developers' builds ask for it themselves.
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
      // The app's icon would close the sign-in page, to which the reader comes back with a code from the mail.
      ['expo-web-browser', { experimentalLauncherActivity: true }],
      [
        './phone/withAndroidParts.ts',
        { hasMobileAds: !!mobileAdsAppId, hasSignIn: !!auth0Domain, ...(isSigned && { signingFile }) },
      ],
      ...(auth0Domain ? [['react-native-auth0', { domain: auth0Domain, customScheme: 'https' }]] : []),
      ...(googleMapsKey ? [['react-native-maps', { androidGoogleMapsApiKey: googleMapsKey }]] : []),
      // There is no iOS app, but the plugin warns of a missing id for it.
      ...(mobileAdsAppId
        ? [['react-native-google-mobile-ads', { androidAppId: mobileAdsAppId, iosAppId: mobileAdsAppId }]]
        : []),
      ...(hasFirebase
        ? ['app', 'analytics', 'crashlytics'].map((name) => `@react-native-firebase/${name}`)
        : []),
    ] as ExpoConfig['plugins'],
  } satisfies Partial<ExpoConfig>
}
