/**
 * Options of `getDefaultMiddleware` for a store in a test: all checks, without warnings that they take long. On a busy
 * machine, these say nothing about the state.
 */
export const untimedChecks = {
  immutableCheck: { warnAfter: Infinity },
  serializableCheck: { warnAfter: Infinity },
}
