export const selectTextOnFocus = true

/** A phone selects the text itself. */
export const selectText = (_event: unknown) => {}
