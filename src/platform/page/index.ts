import type { Page } from './types'

/** Android has no web page around the app, so these functions do nothing. */
export const setPageVariables: Page['setPageVariables'] = () => {}
export const ignoreClickAfterDrag: Page['ignoreClickAfterDrag'] = () => {}
export const disableOutsideWindow: Page['disableOutsideWindow'] = () => {}
