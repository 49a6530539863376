export const selectTextOnFocus = true

/** Does nothing, because Android supports `selectTextOnFocus`. */
export const selectText = (_event: unknown) => {}
