import { Keyboard } from 'react-native'

/** In a browser, `keyboardDismissMode` takes the focus at any scrolling, also from a reader who types. */
export const dismissKeyboardOnDrag = { onTouchMove: () => Keyboard.dismiss() }
