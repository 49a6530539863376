import type { ErrorCategory } from '@/lib/errors'
import { simulator } from '../simulator.web'
import { toReportableError, withoutAccount } from './toReportableError'
import type { CrashReporter } from './types'

const reporter: CrashReporter = {
  recordError({ name, message, stack }, category) {
    const texts = { message: withoutAccount(message), stack: stack && withoutAccount(stack) }
    simulator.record('errors', { category, name, ...texts })
  },
  log(text) {
    simulator.record('crashLog', text)
  },
  setAttribute(name, value) {
    simulator.record('crashAttributes', { [name]: value })
  },
  crash() {
    simulator.record('crashes', 'asked for')
  },
}

export const crashReporter = () => reporter

/** Reports a caught value as a non-fatal error. For a failed request, the response body is not reported. */
export const reportError = (caught: unknown, category: ErrorCategory) =>
  reporter.recordError(toReportableError(caught), category)
