import type { ViewProps } from 'react-native'

/**
 * Props for the view around the whole app. They block the second tap of a double tap if the first tap has put another
 * button under the finger.
 *
 * Buttons that readers often press twice need an `id`. Without an id, the second tap is blocked if the button has been
 * remounted or, on Android, if the tap hits another part of the button.
 */
export type StrayTapBlocker = Pick<ViewProps, 'onStartShouldSetResponderCapture' | 'onTouchEndCapture'>
