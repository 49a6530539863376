import type { PressableProps } from 'react-native'

/** React Native Web lets the space bar press buttons only. */
export const pressWithSpace = (onPress: () => void) =>
  ({
    onKeyDown(event: KeyboardEvent) {
      if (event.key !== ' ') return
      event.preventDefault()
      onPress()
    },
  }) as PressableProps
