import type { ViewProps } from 'react-native'

/**
 * For the view around the whole app: the second half of a double tap presses nothing that has come in place of what the
 * first half has pressed.
 */
export type StrayTapStop = Pick<ViewProps, 'onStartShouldSetResponderCapture' | 'onTouchEndCapture'>
