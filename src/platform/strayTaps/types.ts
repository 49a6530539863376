import type { ViewProps } from 'react-native'

/**
 * Props for the view around the whole app. They block the second tap of a double tap if the first tap has put another
 * button under the finger.
 *
 * Give an `id` to buttons that readers press several times in a row, such as the back button. Otherwise, the second tap
 * may be blocked.
 */
export type StrayTapBlocker = Pick<ViewProps, 'onStartShouldSetResponderCapture' | 'onTouchEndCapture'>
