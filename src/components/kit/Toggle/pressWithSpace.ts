import type { PressableProps } from 'react-native'

/** A phone presses whatever has the focus. */
export const pressWithSpace = (_onPress: () => void): PressableProps => ({})
