import { useEffect } from 'react'
import {
  Easing,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { useIsScreenVisible } from '@/components/kit/useIsScreenVisible'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import {
  selectStoryShortsOnboardingSeen,
  selectStoryShortsPeekabooSeen,
  setStoryShortsPeekabooSeen,
} from '@/data/settings'

const IDLE_MS = 10_000
const SHARE_OF_PAGE = 0.21
const UP = { duration: 650, easing: Easing.out(Easing.back(1.4)) }
/** No overshoot on the way back, because it would show a gap above the first page. */
const DOWN = { duration: 650, easing: Easing.out(Easing.cubic) }
/** Pause between the movement up and the movement back. */
const PAUSE_MS = 850

type PeekOptions = {
  /** Whether the pager rests at the first page. False if this page is not a story, or if it is the only page. */
  isIdle: boolean
  pageHeight: number
}

/**
 * Lifts the pages for a moment if the reader stays at the first one, to show that another page follows. Waits until the
 * introduction has been seen, and never runs again after it has finished once. Returns the lift in points.
 */
export function usePeekabooAnimation({ isIdle, pageHeight }: PeekOptions): SharedValue<number> {
  const dispatch = useAppDispatch()
  const isOnboardingSeen = useAppSelector(selectStoryShortsOnboardingSeen)
  const isSeen = useAppSelector(selectStoryShortsPeekabooSeen)
  const isDue = useIsScreenVisible() && isIdle && isOnboardingSeen && !isSeen && pageHeight > 0
  const lift = useSharedValue(0)

  useEffect(() => {
    if (!isDue) return
    const finish = (isFinished: boolean) => {
      if (isFinished) void dispatch(setStoryShortsPeekabooSeen(true))
    }
    const timer = setTimeout(() => {
      const up = withTiming(Math.round(pageHeight * SHARE_OF_PAGE), UP)
      const back = withTiming(0, DOWN, (isFinished = false) => scheduleOnRN(finish, isFinished))
      lift.set(withSequence(up, withDelay(PAUSE_MS, back)))
    }, IDLE_MS)
    return () => {
      clearTimeout(timer)
      // Cancels a running animation and puts the pages back.
      lift.set(0)
    }
  }, [dispatch, isDue, lift, pageHeight])

  return lift
}
