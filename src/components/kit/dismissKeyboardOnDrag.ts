/** Props for a list below a text field: dragging the list hides the keyboard. */
export const dismissKeyboardOnDrag = { keyboardDismissMode: 'on-drag' } as const
