import type { FocusEvent } from 'react-native'

/** A browser would do so a moment later, and have a quick reader overwrite the first letters. */
export const selectTextOnFocus = false

export const selectText = ({ target }: FocusEvent) => (target as unknown as HTMLInputElement).select()
