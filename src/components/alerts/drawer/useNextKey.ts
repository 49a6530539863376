import type { RefObject } from 'react'
import type { View } from 'react-native'

/** A phone has accessibility actions. */
export function useNextKey(_button: RefObject<View | null>, _onNext?: () => void) {}
