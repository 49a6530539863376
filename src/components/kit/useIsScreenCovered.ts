import { selectIsExpandedAlerts } from '@/data/alerts'
import { useAppSelector } from '@/data/hooks'
import { useIsBelowLayer } from './appLayer'

/**
 * Whether the expanded alerts or an `AppLayer`, such as the comments, cover the screen. Nothing may play on a covered
 * screen.
 */
export function useIsScreenCovered(): boolean {
  const isBelowAlerts = useAppSelector(selectIsExpandedAlerts)
  const isBelowLayer = useIsBelowLayer()
  return isBelowAlerts || isBelowLayer
}
