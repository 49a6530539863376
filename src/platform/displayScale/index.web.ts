import type { UseDisplayScale } from './types'

/** Browsers resize existing texts by themselves, so no text has to be remounted. */
export const useDisplayScale: UseDisplayScale = () => ''
