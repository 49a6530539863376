import type { ViewProps } from 'react-native'

/**
 * Props for the view around the whole app. They prevent the second half of a double tap from pressing something that
 * has replaced the button of the first half. A button that is often pressed twice has an `id`: the app then recognises
 * the button after a remount and, on Android, if the finger hits another part of it.
 */
export type StrayTapBlocker = Pick<ViewProps, 'onStartShouldSetResponderCapture' | 'onTouchEndCapture'>
