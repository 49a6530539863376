import type { RefObject } from 'react'
import type { ScrollView } from 'react-native'
import type { PageSteps } from './types'

/** Follows wheel and keys. A phone has neither. */
export function usePageSteps(_view: RefObject<ScrollView | null>, _steps: PageSteps) {}
