import { useIsScreenCovered } from '@/components/kit/useIsScreenCovered'
import { useAppSelector } from '@/data/hooks'
import { selectActivePlayerId, selectFocusedPlayerId } from '@/data/video'

export const VIDEO_PLAYERS = 'teaser_video_player'

/** Whether this player may play: only the last started player may, and only while nothing covers the screen. */
export function usePlayerTurn(playerId: string): boolean {
  const isVideoTurn = useAppSelector(selectActivePlayerId) === VIDEO_PLAYERS
  const isOwnTurn = useAppSelector(selectFocusedPlayerId) === playerId
  const isCovered = useIsScreenCovered()
  return isVideoTurn && isOwnTurn && !isCovered
}
