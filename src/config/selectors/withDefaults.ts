import { ld } from '../flagClient'
import { defaultRemoteConfig, type RemoteConfig } from '../remoteConfig'
import { memoizeSelector } from './memoizeSelector'

type Records = {
  [Key in keyof RemoteConfig as RemoteConfig[Key] extends object ? Key : never]: RemoteConfig[Key]
}

/** Creates a selector for an object from the flag service. Missing fields get their default values. */
export const withDefaults = <Key extends keyof Records>(key: Key) =>
  memoizeSelector(() => ({ ...defaultRemoteConfig[key], ...ld.get(key) }))
