import { createContext } from 'react'

/** False around pictures that are drawn before the reader opens what holds them, such as a drawer. */
export const OpenedContext = createContext(true)
