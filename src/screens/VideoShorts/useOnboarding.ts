import { useEffect, useEffectEvent, useState } from 'react'
import { useHidePrompts } from '@/components/kit/prompts'
import { useTimeLimit } from '@/components/kit/useTimeLimit'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import {
  selectStartOnboardingTimerWhenFocused,
  selectVideoShortsOnboardingSeenCount,
  setStartOnboardingTimerWhenFocused,
  setVideoShortsOnboardingSeenCountStorage,
} from '@/data/video'
import { appState } from '@/platform/appState'

const WAIT_MS = 5000

/**
 * Controls the overlay that explains how to get to the next video. It appears on the first visit, and once more
 * `WAIT_MS` after the reader has returned to the app, unless they have touched the video shorts since this screen
 * mounted.
 */
export function useOnboarding(isInFront: boolean) {
  const dispatch = useAppDispatch()
  const seenCount = useAppSelector(selectVideoShortsOnboardingSeenCount)
  const isTimerDue = useAppSelector(selectStartOnboardingTimerWhenFocused)
  const [hasTouched, setTouched] = useState(false)
  const [isDismissed, setDismissed] = useState(false)
  const [isSecondDue, setSecondDue] = useState(false)
  const isVisible = isInFront && (isSecondDue || (seenCount === 0 && !isDismissed))
  const isWaiting = isInFront && isTimerDue
  useHidePrompts(isVisible)

  const handleReturn = useEffectEvent(() => {
    if (seenCount === 1) void dispatch(setStartOnboardingTimerWhenFocused(true))
  })
  useEffect(() => appState.onChange((state) => state === 'active' && handleReturn()), [])

  useTimeLimit(isWaiting, WAIT_MS, () => {
    if (!hasTouched && seenCount === 1) setSecondDue(true)
    void dispatch(setStartOnboardingTimerWhenFocused(false))
  })

  return {
    isVisible,

    dismiss() {
      setDismissed(true)
      setSecondDue(false)
      void dispatch(setVideoShortsOnboardingSeenCountStorage(seenCount + 1))
    },

    handleTouch() {
      if (hasTouched) return
      setTouched(true)
      if (!isWaiting || seenCount !== 1) return
      void dispatch(setVideoShortsOnboardingSeenCountStorage(2))
      void dispatch(setStartOnboardingTimerWhenFocused(false))
    },
  }
}
