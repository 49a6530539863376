import { openUrl } from '../openUrl'
import type { OpenMailApp } from './types'

/** A page can only ask for a new mail. */
export const openMailApp: OpenMailApp = () => openUrl('mailto:')
