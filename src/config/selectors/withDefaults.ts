import { ld } from '../flagClient'
import { defaultRemoteConfig, type RemoteConfig } from '../remoteConfig'
import { memoizeSelector } from './memoizeSelector'

type Records = {
  [Key in keyof RemoteConfig as RemoteConfig[Key] extends object ? Key : never]: RemoteConfig[Key]
}

/** Creates a selector for a served object. Fields that it lacks are filled in from the default. */
export const withDefaults = <Key extends keyof Records>(key: Key) =>
  memoizeSelector(() => ({ ...defaultRemoteConfig[key], ...ld.get(key) }))
