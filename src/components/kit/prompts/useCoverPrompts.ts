import { useEffect } from 'react'
import { useAppDispatch } from '@/data/hooks'
import { cover, uncover } from '@/data/prompts'

/** For what lies over the screen: no prompt shows meanwhile. */
export function useCoverPrompts(isOpen = true) {
  const dispatch = useAppDispatch()
  useEffect(() => {
    if (!isOpen) return
    dispatch(cover())
    return () => {
      dispatch(uncover())
    }
  }, [dispatch, isOpen])
}
