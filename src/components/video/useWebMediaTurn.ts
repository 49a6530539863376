import { useId } from 'react'
import { useIsScreenVisible } from '@/components/kit/useIsScreenVisible'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import {
  selectActivePlayerId,
  selectFocusedPlayerId,
  setActivePlayerId,
  setFocusedPlayerId,
} from '@/data/video'

/** Props for a web view whose page can play media, so that the page and the app's own players take turns. */
export function useWebMediaTurn() {
  const id = useId()
  const dispatch = useAppDispatch()
  const isInFront = useIsScreenVisible()
  const turn = useAppSelector((state) => selectActivePlayerId(state) + selectFocusedPlayerId(state))

  function takeTurn() {
    dispatch(setActivePlayerId(''))
    dispatch(setFocusedPlayerId(id))
  }
  return {
    turn,
    mayBeHeard: isInFront && turn === id,
    onHeard: isInFront ? takeTurn : undefined,
  }
}
