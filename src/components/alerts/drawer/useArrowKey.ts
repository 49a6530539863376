import type { RefObject } from 'react'
import type { View } from 'react-native'

/** Does nothing on Android, where the handle's accessibility action calls `onNext`. */
export function useArrowKey(_button: RefObject<View | null>, _onNext?: () => void) {}
