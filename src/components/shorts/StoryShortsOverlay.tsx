import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { usePrompt } from '@/components/kit/prompts'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { selectHasRequestedPermissions } from '@/data/notifications'
import { selectStoryShortsOnboardingSeen, setStoryShortsOnboardingSeen } from '@/data/settings'
import {
  ContentType,
  DismissType,
  sendShortsTooltipDismissedAnalytics,
  sendShortsTooltipViewedAnalytics,
  setOnboardingRenderedThisSession,
} from '@/data/shorts'
import { appState } from '@/platform/appState'
import { ShortsOnboardOverlay } from './ShortsOnboardOverlay'

/** Introduces the story shorts once, after the system's question about notifications. */
export function StoryShortsOverlay({ isFocused }: { isFocused: boolean }) {
  const dispatch = useAppDispatch()
  const hasRequestedPermissions = useAppSelector(selectHasRequestedPermissions)
  const isSeen = useAppSelector(selectStoryShortsOnboardingSeen)
  // Also where the device cannot note it.
  const [isDismissed, setDismissed] = useState(false)
  const isDue = isFocused && hasRequestedPermissions && !isSeen && !isDismissed
  // It explains what has just opened.
  const isVisible = usePrompt('shortsIntroduction', isDue, 0)
  const isOpen = useRef(false)

  function end(how: (typeof DismissType)['Click' | 'Abandoned']) {
    if (!isOpen.current) return
    isOpen.current = false
    setDismissed(true)
    sendShortsTooltipDismissedAnalytics(how, undefined, ContentType.StoryShortsOnboarding)
    void dispatch(setStoryShortsOnboardingSeen(true))
  }
  const abandon = useEffectEvent(() => end(DismissType.Abandoned))

  useEffect(() => {
    if (!isVisible) return
    isOpen.current = true
    setOnboardingRenderedThisSession()
    sendShortsTooltipViewedAnalytics(undefined, ContentType.StoryShortsOnboarding)
    const stop = appState.onChange((state) => state !== 'active' && abandon())
    return () => {
      stop()
      abandon()
    }
  }, [isVisible])

  return (
    <ShortsOnboardOverlay visible={isVisible} itemType="story" onDismiss={() => end(DismissType.Click)} />
  )
}
