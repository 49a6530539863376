import { NativeModules } from 'react-native'

type PreferenceReaders = {
  getBoolean(name: string): Promise<boolean | null>
  getString(name: string): Promise<string | null>
  getFloat(name: string): Promise<number | null>
  getInteger(name: string): Promise<number | null>
}

/** Preferences that the station's previous app stored on this device. Undefined when the native module is missing. */
export const previousAppPreferences = () => NativeModules.UserPreferences as PreferenceReaders | undefined
