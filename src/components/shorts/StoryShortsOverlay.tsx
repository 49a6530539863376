import { BlurTargetView } from 'expo-blur'
import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react'
import { View } from 'react-native'
import { useOnAppLeave, usePrompt } from '@/components/kit/prompts'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { selectStoryShortsOnboardingSeen, setStoryShortsOnboardingSeen } from '@/data/settings'
import {
  ContentType,
  DismissType,
  sendShortsTooltipDismissedAnalytics,
  sendShortsTooltipViewedAnalytics,
  setOnboardingRenderedThisSession,
} from '@/data/shorts'
import { ShortsOnboardOverlay } from './ShortsOnboardOverlay'

type StoryShortsOverlayProps = {
  isFocused: boolean
  /** The story shorts, shown behind the introduction. */
  children: ReactNode
}

/** Shows an introduction above the story shorts, until the reader has seen it once. */
export function StoryShortsOverlay({ isFocused, children }: StoryShortsOverlayProps) {
  const dispatch = useAppDispatch()
  const isSeen = useAppSelector(selectStoryShortsOnboardingSeen)
  // `isSeen` stays false if the device can't store it. This state then keeps the introduction closed.
  const [isDismissed, setDismissed] = useState(false)
  const isDue = isFocused && !isSeen && !isDismissed
  // No delay, because the introduction explains the screen that has just opened.
  const isVisible = usePrompt('shortsIntroduction', isDue, 0)
  const isOpen = useRef(false)
  const shorts = useRef<View>(null)
  // Only the blur behind the introduction needs a `BlurTargetView`. Without the introduction, a plain view is enough.
  const [Shorts] = useState(() => (isSeen ? View : BlurTargetView))

  function end(how: (typeof DismissType)['Click' | 'Abandoned']) {
    if (!isOpen.current) return
    isOpen.current = false
    setDismissed(true)
    sendShortsTooltipDismissedAnalytics(how, undefined, ContentType.StoryShortsOnboarding)
    void dispatch(setStoryShortsOnboardingSeen(true))
  }
  const abandon = () => end(DismissType.Abandoned)
  const leave = useEffectEvent(abandon)

  useEffect(() => {
    if (!isVisible || isOpen.current) return
    isOpen.current = true
    setOnboardingRenderedThisSession()
    sendShortsTooltipViewedAnalytics(undefined, ContentType.StoryShortsOnboarding)
  }, [isVisible])
  // Leaving the screen or the app ends the introduction. If a dialog covers it, the introduction returns afterwards.
  useEffect(() => (isFocused ? () => leave() : undefined), [isFocused])
  useOnAppLeave(isVisible, abandon)

  return (
    <>
      <Shorts ref={shorts} style={{ flex: 1 }}>
        {children}
      </Shorts>
      <ShortsOnboardOverlay
        visible={isVisible}
        itemType="story"
        onDismiss={() => end(DismissType.Click)}
        shorts={shorts}
      />
    </>
  )
}
