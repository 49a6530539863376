import { createContext } from 'react'

/** False for images in a closed container, such as a drawer. These images load last. */
export const OpenedContext = createContext(true)
