import { crash, getCrashlytics, log, recordError, setAttribute } from '@react-native-firebase/crashlytics'
import type { ErrorCategory } from '@/lib/errors'
import { toReportableError, withoutAccount } from './toReportableError'
import type { CrashReporter } from './types'

/** Without its service's files, a build has no crash reporting: that must not be one more error. */
function ifPossible(report: () => void) {
  try {
    report()
  } catch {
    // There is nobody left to tell.
  }
}

const reporter: CrashReporter = {
  recordError({ name, message, stack }, category) {
    // A bare copy: errors of the HTTP client carry the request, with its headers and body.
    const bare = new Error(withoutAccount(message))
    bare.name = name
    bare.stack = stack && withoutAccount(stack)
    ifPossible(() => recordError(getCrashlytics(), bare, category))
  },
  log(text) {
    ifPossible(() => log(getCrashlytics(), text))
  },
  setAttribute(name, value) {
    ifPossible(() => void setAttribute(getCrashlytics(), name, value))
  },
  crash() {
    ifPossible(() => crash(getCrashlytics()))
  },
}

export const crashReporter = () => reporter

/** Reports anything that was caught; the app goes on. */
export const reportError = (caught: unknown, category: ErrorCategory) =>
  reporter.recordError(toReportableError(caught), category)
