import type { ViewProps } from 'react-native'

/**
 * Props for the view around the whole app. They block the second tap of a double tap if the first tap has put another
 * button under the finger.
 *
 * Buttons that readers often press twice need an `id`, so that the app recognises them after a remount. On Android, it
 * also recognises them if the second tap hits another part of the button.
 */
export type StrayTapBlocker = Pick<ViewProps, 'onStartShouldSetResponderCapture' | 'onTouchEndCapture'>
