import { useSyncExternalStore, type ReactNode } from 'react'
import { createOpenCount } from '@/lib/createOpenCount'
import { Covered } from '../Covered'

/** Those that lie over the whole app. */
export const openLayers = createOpenCount()

export const useIsBelowLayer = () => useSyncExternalStore(openLayers.onChange, openLayers.isAny)

/** Holds the app's screens: while a layer lies over them, keyboard and screen reader stay in the layer. */
export const BelowLayers = ({ children }: { children: ReactNode }) => (
  <Covered isCovered={useIsBelowLayer()} className="flex-1">
    {children}
  </Covered>
)
