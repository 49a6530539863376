import { Keyboard } from 'react-native'

/** In a browser, `keyboardDismissMode` would blur the field whenever the list scrolls, even while the reader types. */
export const dismissKeyboardOnDrag = { onTouchMove: () => Keyboard.dismiss() }
