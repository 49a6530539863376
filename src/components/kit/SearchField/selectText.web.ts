import type { FocusEvent } from 'react-native'

/** In a browser, this prop selects the text with a delay, so a fast reader would overwrite the first letters. */
export const selectTextOnFocus = false

export const selectText = ({ target }: FocusEvent) => (target as unknown as HTMLInputElement).select()
