import { compareVersion } from '@/lib/compareVersion'
import { ERRORS } from '@/lib/errors'
import { reportError } from '@/platform/crashReporter'

const forever = new Promise<never>(() => {})

function needsUpgrade(appVersion: string, minAppVersion: string): boolean {
  try {
    return compareVersion(appVersion, minAppVersion) === -1
  } catch (error) {
    reportError(error, ERRORS.VERSION_COMPARE)
    return true
  }
}

/** Never resolves for an app below the minimum version, so that the reader cannot continue. */
export async function initVersionCheck(
  appVersion: string,
  minAppVersion: string,
  showModal: () => void,
): Promise<void> {
  if (!needsUpgrade(appVersion, minAppVersion)) return
  showModal()
  await forever
}

/** Never resolves for an app that is no longer supported. */
export async function initDeprecationCheck(isDeprecated: boolean, showModal: () => void): Promise<void> {
  if (!isDeprecated) return
  showModal()
  await forever
}
