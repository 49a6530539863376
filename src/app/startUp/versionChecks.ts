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

/** An app below the minimum never gets past this check. */
export async function initVersionCheck(
  appVersion: string,
  minAppVersion: string,
  showModal: () => void,
): Promise<void> {
  if (!needsUpgrade(appVersion, minAppVersion)) return
  showModal()
  await forever
}

/** Neither does one that is no longer supported. */
export async function initDeprecationCheck(isDeprecated: boolean, showModal: () => void): Promise<void> {
  if (!isDeprecated) return
  showModal()
  await forever
}
