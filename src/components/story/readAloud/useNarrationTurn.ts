import { useRoute } from '@react-navigation/native'
import { useCallback } from 'react'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { getIsAudioPlaying, pause, play, selectPlayingRouteKey } from '@/data/readAloud'
import { selectActivePlayerId, setActivePlayerId } from '@/data/video'

const NARRATION = 'story_readaloud_player'

/**
 * Returns whether the story of this screen is being read aloud, and functions to start and stop the narration.
 * `stop` and `release` do nothing while the story of another screen is being read aloud.
 */
export function useNarrationTurn() {
  const dispatch = useAppDispatch()
  const { key } = useRoute()
  const isNarrationTurn = useAppSelector(selectActivePlayerId) === NARRATION
  const isNarrator = useAppSelector(selectPlayingRouteKey) === key
  const isWanted = useAppSelector(getIsAudioPlaying)
  const hasTurn = isNarrationTurn && isNarrator

  const start = useCallback(() => {
    dispatch(play(key))
    dispatch(setActivePlayerId(NARRATION))
  }, [dispatch, key])
  const stop = useCallback(() => {
    if (hasTurn) dispatch(pause())
  }, [dispatch, hasTurn])
  const release = useCallback(() => {
    stop()
    if (hasTurn) dispatch(setActivePlayerId(''))
  }, [dispatch, hasTurn, stop])
  return { isPlaying: hasTurn && isWanted, start, stop, release }
}
