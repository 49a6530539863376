import { useSyncExternalStore, type ReactNode } from 'react'
import { Covered } from '../Covered'
import { openLayers } from './openLayers'

/** Holds the app's screens: while a layer lies over them, keyboard and screen reader stay in the layer. */
export const BelowLayers = ({ children }: { children: ReactNode }) => (
  <Covered isCovered={useSyncExternalStore(openLayers.onChange, openLayers.isAny)} className="flex-1">
    {children}
  </Covered>
)
