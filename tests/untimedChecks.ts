/**
 * Options of `getDefaultMiddleware` for stores in tests. They keep the checks of the state, but turn off the warnings
 * about slow checks, because a busy machine can cause them, too.
 */
export const untimedChecks = {
  immutableCheck: { warnAfter: Infinity },
  serializableCheck: { warnAfter: Infinity },
}
