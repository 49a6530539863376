import { ERRORS } from '@/lib/errors'
import { withTimeout } from '@/lib/withTimeout'
import { reportError } from '@/platform/crashReporter'

const STEP_TIMEOUT_MS = 10_000

/** Runs a step of start-up. If the step fails, reports the error and returns undefined, so that start-up continues. */
export async function attempt<T>(step: () => T | Promise<T>): Promise<T | undefined> {
  try {
    return await step()
  } catch (error) {
    reportError(error, ERRORS.APP_LEVEL)
    return undefined
  }
}

/**
 * Like `attempt`, with a time limit for steps that wait for the system or an SDK, which may never respond. Steps that
 * wait for the reader use `attempt`.
 */
export const attemptWithTimeout = <T>(step: () => T | Promise<T>) =>
  attempt(() => withTimeout(step(), STEP_TIMEOUT_MS))
