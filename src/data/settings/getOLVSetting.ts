import { previousAppPreferences } from '@/platform/previousAppPreferences'

const READERS = {
  boolean: 'getBoolean',
  string: 'getString',
  float: 'getFloat',
  integer: 'getInteger',
} as const

/** Reads a preference of the station's previous app. Null without that app, and for a type not in `READERS`. */
export async function getOLVSetting(name: string, dataType: string) {
  const preferences = previousAppPreferences()
  const reader = READERS[dataType as keyof typeof READERS]
  return preferences && reader ? preferences[reader](name) : null
}
