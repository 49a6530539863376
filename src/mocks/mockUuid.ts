/** Creates the same uuid at every start, so that a dismissed alert stays dismissed. `kind` must be 8 hex digits. */
export const mockUuid = (kind: string, nth: number) =>
  `${kind}-0000-4000-8000-${String(nth).padStart(12, '0')}`
