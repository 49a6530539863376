import { createContext } from 'react'

/** Whether the Watch tab is in front, whichever of its sections shows; absent outside of it. */
export const WatchNavigatorFocusedContext = createContext<boolean | undefined>(undefined)
