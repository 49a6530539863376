import { getCrashlytics, log, recordError } from '@react-native-firebase/crashlytics'
import { toError, type ErrorCategory } from '@/lib/errors'
import type { CrashReporter } from './types'

const reporter: CrashReporter = {
  recordError({ name, message, stack }, category) {
    // A bare copy: errors of the HTTP client carry the request, with its headers and body.
    const bare = new Error(message)
    bare.name = name
    bare.stack = stack
    recordError(getCrashlytics(), bare, category)
  },
  log(text) {
    log(getCrashlytics(), text)
  },
}

export const crashReporter = () => reporter

/** Reports anything that was caught; the app goes on. */
export const reportError = (caught: unknown, category: ErrorCategory) =>
  reporter.recordError(toError(caught), category)
