import type { RefObject } from 'react'
import type { ScrollView } from 'react-native'

/** Calls `onStep` when wheel or keys ask for the next page (1) or the one before (-1). A phone has neither. */
export function usePageSteps(_view: RefObject<ScrollView | null>, _onStep: (step: 1 | -1) => void) {}
