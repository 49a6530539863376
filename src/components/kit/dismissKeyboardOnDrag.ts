/** For a list below a field: drawing it hides the keyboard. */
export const dismissKeyboardOnDrag = { keyboardDismissMode: 'on-drag' } as const
