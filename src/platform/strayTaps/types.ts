import type { ViewProps } from 'react-native'

/**
 * For the view around the whole app: the second half of a double tap presses nothing that has come in place of what the
 * first half has pressed. A button that is often pressed twice has an `id`: it still counts as the same when it has been
 * drawn anew, and on a phone also when the finger meets another part of it.
 */
export type StrayTapStop = Pick<ViewProps, 'onStartShouldSetResponderCapture' | 'onTouchEndCapture'>
