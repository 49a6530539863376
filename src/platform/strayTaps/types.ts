import type { ViewProps } from 'react-native'

/**
 * Props for the view around the whole app. If the first tap of a double tap replaces the tapped button, these props
 * block the second tap. Buttons that readers often press twice need an `id`: the app then recognises the button after a
 * remount and, on Android, if the finger hits another part of it.
 */
export type StrayTapBlocker = Pick<ViewProps, 'onStartShouldSetResponderCapture' | 'onTouchEndCapture'>
