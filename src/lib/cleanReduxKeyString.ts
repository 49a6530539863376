/** Returns the key of a section in the store: the section itself, unchanged. */
export const cleanReduxKeyString = (section: string) => section
