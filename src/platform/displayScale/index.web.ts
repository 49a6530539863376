import type { UseDisplayScale } from './types'

/** Browsers adapt existing texts by themselves, so this string never changes. */
export const useDisplayScale: UseDisplayScale = () => ''
