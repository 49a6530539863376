import type { FocusEvent } from 'react-native'

/**
 * In a browser, the `selectTextOnFocus` prop selects the text with a delay. The selection could then include letters
 * that the reader has just typed, and the next letter would replace them.
 */
export const selectTextOnFocus = false

export const selectText = ({ target }: FocusEvent) => (target as unknown as HTMLInputElement).select()
