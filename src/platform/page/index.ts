import type { Page } from './types'

/** A phone has no page around the app. */
export const setPageVariables: Page['setPageVariables'] = () => {}
export const dropClickOfDrag: Page['dropClickOfDrag'] = () => {}
export const reachInWindow: Page['reachInWindow'] = () => {}
