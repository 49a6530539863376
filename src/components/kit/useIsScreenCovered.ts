import { selectIsExpandedAlerts } from '@/data/alerts'
import { useAppSelector } from '@/data/hooks'
import { useIsBelowLayer } from './appLayer'

/** Whether the open alerts or an outside service's page lie over the screen: nothing plays beneath them. */
export function useIsScreenCovered(): boolean {
  const isBelowAlerts = useAppSelector(selectIsExpandedAlerts)
  const isBelowLayer = useIsBelowLayer()
  return isBelowAlerts || isBelowLayer
}
