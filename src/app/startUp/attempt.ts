import { ERRORS } from '@/lib/errors'
import { inTime } from '@/lib/inTime'
import { reportError } from '@/platform/crashReporter'

const LONGEST_STEP_MS = 10_000

/** Runs a step of start-up. One that fails is reported and gives nothing, and start-up goes on. */
export async function attempt<T>(step: () => T | Promise<T>): Promise<T | undefined> {
  try {
    return await step()
  } catch (error) {
    reportError(error, ERRORS.APP_LEVEL)
    return undefined
  }
}

/** For a step that waits for the phone or for an SDK, not for the reader: either may never answer. */
export const attemptInTime = <T>(step: () => T | Promise<T>) => attempt(() => inTime(step(), LONGEST_STEP_MS))
