import { createContext } from 'react'

/** Whether the Watch tab is focused, whichever of its sections is selected. Undefined outside of the Watch tab. */
export const WatchNavigatorFocusedContext = createContext<boolean | undefined>(undefined)
