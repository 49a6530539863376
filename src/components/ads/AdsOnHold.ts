import { createContext } from 'react'

/** Whether new ads have to wait: what they tell of their page is about to be known better. Their places are kept. */
export const AdsOnHold = createContext(false)
