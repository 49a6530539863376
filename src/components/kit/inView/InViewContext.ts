import { createContext } from 'react'
import type { View } from 'react-native'

/** Calls `onChange` each time the view enters or leaves the visible part; the result ends it. */
export type ObserveInView = (view: View, onChange: (isInView: boolean) => void) => () => void

/** How the area around a component tells what is in view; null where no area does. */
export const InViewContext = createContext<ObserveInView | null>(null)
