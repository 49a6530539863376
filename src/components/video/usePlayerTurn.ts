import { useIsBelowLayer } from '@/components/kit/appLayer'
import { selectIsExpandedAlerts } from '@/data/alerts'
import { useAppSelector } from '@/data/hooks'
import { selectActivePlayerId, selectFocusedPlayerId } from '@/data/video'

export const VIDEO_PLAYERS = 'teaser_video_player'

/** One player plays at a time: the one that took its turn last, and none beneath what covers the screen. */
export function usePlayerTurn(playerId: string): boolean {
  const isVideoTurn = useAppSelector(selectActivePlayerId) === VIDEO_PLAYERS
  const isOwnTurn = useAppSelector(selectFocusedPlayerId) === playerId
  const isBelowAlerts = useAppSelector(selectIsExpandedAlerts)
  const isBelowLayer = useIsBelowLayer()
  return isVideoTurn && isOwnTurn && !isBelowAlerts && !isBelowLayer
}
