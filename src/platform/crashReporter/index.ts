import { crash, getCrashlytics, log, recordError, setAttribute } from '@react-native-firebase/crashlytics'
import type { ErrorCategory } from '@/lib/errors'
import { toReportableError, withoutAccount } from './toReportableError'
import type { CrashReporter } from './types'

/** Ignores errors of the crash reporter, which throws in a build without the service's configuration files. */
function ifPossible(report: () => void) {
  try {
    report()
  } catch {
    // An error of the crash reporter can't be reported.
  }
}

const reporter: CrashReporter = {
  recordError({ name, message, stack }, category) {
    // Copy only these fields: errors of the HTTP client also hold the request, with its headers and body.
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

/** Reports a caught value as a non-fatal error. For a failed request, the response body is not reported. */
export const reportError = (caught: unknown, category: ErrorCategory) =>
  reporter.recordError(toReportableError(caught), category)
