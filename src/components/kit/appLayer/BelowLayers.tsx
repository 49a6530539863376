import { useSyncExternalStore, type ReactNode } from 'react'
import { createEvent } from '@/lib/createEvent'
import { Covered } from '../Covered'

let openLayers = 0
const changed = createEvent()

function change(by: number) {
  openLayers += by
  changed.tell()
}

/** Notes that something lies over the whole app, until the result is called. */
export function addLayer() {
  change(1)
  return () => change(-1)
}

export const useIsBelowLayer = () => useSyncExternalStore(changed.listen, () => openLayers > 0)

/** Holds the app's screens: while a layer lies over them, keyboard and screen reader stay in the layer. */
export const BelowLayers = ({ children }: { children: ReactNode }) => (
  <Covered isCovered={useIsBelowLayer()} className="flex-1">
    {children}
  </Covered>
)
