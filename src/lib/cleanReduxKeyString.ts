/** The key under which the store keeps a section: its name as it is. */
export const cleanReduxKeyString = (section: string) => section
