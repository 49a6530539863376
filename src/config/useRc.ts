import { useState } from 'react'
import { ld } from './flagClient'
import { defaultRemoteConfig } from './remoteConfig'

/** The served flags as they were when the screen opened; the app's own configuration when none were served. */
export function useRc(): Record<string, unknown> {
  const [flags] = useState(() => ld.getAll())
  return flags && Object.keys(flags).length > 0 ? flags : defaultRemoteConfig
}
