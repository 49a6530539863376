import { ld } from '../flagClient'
import { defaultRemoteConfig, type RemoteConfig } from '../remoteConfig'
import { steady } from './steady'

type Records = {
  [Key in keyof RemoteConfig as RemoteConfig[Key] extends object ? Key : never]: RemoteConfig[Key]
}

/** Selects a served record; what it lacks is the default's. */
export const withDefaults = <Key extends keyof Records>(key: Key) =>
  steady(() => ({ ...defaultRemoteConfig[key], ...ld.get(key) }))
