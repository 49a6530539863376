/** The same uuid at every start, so that what the reader did with a thing is remembered. `kind` has 8 hex digits. */
export const mockUuid = (kind: string, nth: number) =>
  `${kind}-0000-4000-8000-${String(nth).padStart(12, '0')}`
