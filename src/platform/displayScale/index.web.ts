import type { UseDisplayScale } from './types'

/** Browsers adapt existing content by themselves, so this string never changes. */
export const useDisplayScale: UseDisplayScale = () => ''
