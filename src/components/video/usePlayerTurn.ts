import { useIsScreenCovered } from '@/components/kit/useIsScreenCovered'
import { useAppSelector } from '@/data/hooks'
import { selectActivePlayerId, selectFocusedPlayerId } from '@/data/video'

export const VIDEO_PLAYERS = 'teaser_video_player'

/** One player plays at a time: the one that took its turn last, and none beneath what covers the screen. */
export function usePlayerTurn(playerId: string): boolean {
  const isVideoTurn = useAppSelector(selectActivePlayerId) === VIDEO_PLAYERS
  const isOwnTurn = useAppSelector(selectFocusedPlayerId) === playerId
  const isCovered = useIsScreenCovered()
  return isVideoTurn && isOwnTurn && !isCovered
}
