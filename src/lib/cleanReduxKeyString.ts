/**
 * Returns its argument unchanged, without replacing or removing any character.
 */
export const cleanReduxKeyString = (section: string) => section
