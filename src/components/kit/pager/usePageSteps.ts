import type { RefObject } from 'react'
import type { ScrollView } from 'react-native'
import type { PageSteps } from './types'

/** Does nothing, because phones have no mouse wheel and no arrow keys. */
export function usePageSteps(_view: RefObject<ScrollView | null>, _steps: PageSteps) {}
