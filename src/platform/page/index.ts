import type { SetPageVariables } from './types'

/** A phone has no page around the app. */
export const setPageVariables: SetPageVariables = () => {}
