import { useSyncExternalStore, type ReactNode } from 'react'
import { createOpenCount } from '@/lib/createOpenCount'
import { Covered } from '../Covered'

/** Counts the open `AppLayer`s, which cover the whole app. */
export const openLayers = createOpenCount()

export const useIsBelowLayer = () => useSyncExternalStore(openLayers.onChange, openLayers.isAny)

/** Contains the app's screens. While a layer covers them, keyboard and screen reader stay in the layer. */
export const BelowLayers = ({ children }: { children: ReactNode }) => (
  <Covered isCovered={useIsBelowLayer()} className="flex-1">
    {children}
  </Covered>
)
