/**
 * Options of `getDefaultMiddleware` for stores in tests. They keep the checks of the state, but turn off the warnings
 * about slow checks, which only mean that the machine is busy.
 */
export const untimedChecks = {
  immutableCheck: { warnAfter: Infinity },
  serializableCheck: { warnAfter: Infinity },
}
