/** Returns the section's key in the store, which is the section itself. */
export const cleanReduxKeyString = (section: string) => section
