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
import { useIsInFront } from '@/components/kit/useIsInFront'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import {
  selectStoryShortsOnboardingSeen,
  selectStoryShortsPeekabooSeen,
  setStoryShortsPeekabooSeen,
} from '@/data/settings'

const REST_MS = 10_000
const SHARE_OF_PAGE = 0.21
const UP = { duration: 650, easing: Easing.out(Easing.back(1.4)) }
/** Nothing lies above the first page: the way back does not swing over. */
const DOWN = { duration: 650, easing: Easing.out(Easing.cubic) }
/** Between the end of the way up and the way back. */
const PAUSE_MS = 850

type PeekOptions = {
  /** The reader has the first page, a story, in front, and another one follows. */
  isResting: boolean
  pageHeight: number
}

/**
 * Gives how many points the pages are lifted, to show a reader who rests on the first page that another one
 * follows. It happens once ever, after the introduction.
 */
export function usePeekabooAnimation({ isResting, pageHeight }: PeekOptions): SharedValue<number> {
  const dispatch = useAppDispatch()
  const isOnboardingSeen = useAppSelector(selectStoryShortsOnboardingSeen)
  const isSeen = useAppSelector(selectStoryShortsPeekabooSeen)
  const isDue = useIsInFront() && isResting && isOnboardingSeen && !isSeen && pageHeight > 0
  const lift = useSharedValue(0)

  useEffect(() => {
    if (!isDue) return
    const finish = (isWhole: boolean) => {
      if (isWhole) void dispatch(setStoryShortsPeekabooSeen(true))
    }
    const timer = setTimeout(() => {
      const up = withTiming(Math.round(pageHeight * SHARE_OF_PAGE), UP)
      const back = withTiming(0, DOWN, (isWhole = false) => scheduleOnRN(finish, isWhole))
      lift.set(withSequence(up, withDelay(PAUSE_MS, back)))
    }, REST_MS)
    return () => {
      clearTimeout(timer)
      // A finger has taken over.
      lift.set(0)
    }
  }, [dispatch, isDue, lift, pageHeight])

  return lift
}
