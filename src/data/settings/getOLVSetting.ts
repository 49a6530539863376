import { previousAppPreferences } from '@/platform/previousAppPreferences'

const READERS = {
  boolean: 'getBoolean',
  string: 'getString',
  float: 'getFloat',
  integer: 'getInteger',
} as const

/** Reads a preference that the station's previous app has stored. Null if it is missing or has an unknown type. */
export async function getOLVSetting(name: string, dataType: string) {
  const preferences = previousAppPreferences()
  const reader = READERS[dataType as keyof typeof READERS]
  return preferences && reader ? preferences[reader](name) : null
}
