import { createContext } from 'react'

/** Whether new ads have to wait, because the data for their targeting is being reloaded. Their space stays empty. */
export const AdsOnHold = createContext(false)
