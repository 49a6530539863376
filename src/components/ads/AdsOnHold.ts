import { createContext } from 'react'

/**
 * True while the page around the ads reloads data that their targeting depends on. New ads then wait, and empty boxes
 * reserve their space.
 */
export const AdsOnHold = createContext(false)
