/*
 * Covers the screen with a modal: a blurred and darkened backdrop, a swipe animation, a short
 * instruction and a button. It keeps no state of its own. The button, the back button hook and the
 * modal's close request all lead to `onDismiss`, and the overlay stays up until the caller changes
 * `visible`.
 */
import { BlurView } from 'expo-blur'
import type { RefObject } from 'react'
import { Modal, StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { selectShortsSwipeAnimation } from '@/config'
import { useAppSelector } from '@/data/hooks'
import { useBackButton } from '@/platform/backButton/useBackButton'
import { SwipeAnimation } from '@/platform/swipeAnimation'

/**
 * Without `shorts`, both `blurMethod` and `blurTarget` are undefined, so `BlurView` uses its
 * defaults. `itemType` changes only the sentence below "Swipe Up".
 */
type ShortsOnboardOverlayProps = {
  visible: boolean
  itemType: 'story' | 'video'
  onDismiss: () => void
  /** `BlurTargetView` behind the overlay. Android can't blur any other view. */
  shorts?: RefObject<View | null>
}

/** Covers the shorts and explains how to get to the next short. */
export function ShortsOnboardOverlay({ visible, itemType, onDismiss, shorts }: ShortsOnboardOverlayProps) {
  const animation = useAppSelector(selectShortsSwipeAnimation)
  // `onRequestClose` of the modal reports to the same callback, so `onDismiss` has to tolerate a
  // second call. `StoryShortsOverlay` does: its `end` returns early once `isOpen` is false.
  useBackButton(visible, onDismiss)
  return (
    <Modal transparent statusBarTranslucent animationType="fade" visible={visible} onRequestClose={onDismiss}>
      <BlurView
        intensity={10}
        tint="light"
        blurMethod={shorts && 'dimezisBlurViewSdk31Plus'}
        blurTarget={shorts}
        style={StyleSheet.absoluteFill}
      />
      <View className="flex-1 items-center justify-center gap-2 bg-black/70">
        <SwipeAnimation url={animation} style={{ width: 96, height: 110 }} />
        <Text accessibilityRole="header" className="text-center text-lg font-bold text-white">
          Swipe Up
        </Text>
        <Text className="text-center font-bold text-white">
          {itemType === 'video' ? 'to watch the next video' : 'to read the next story'}
        </Text>
        <TouchableOpacity
          testID="ShortsOnboardOverlayButton"
          accessibilityRole="button"
          activeOpacity={0.8}
          className="mt-[162px] h-[52px] w-[260px] items-center justify-center rounded-[10px] border-2 border-white bg-black/50"
          onPress={onDismiss}
        >
          <Text className="font-bold text-white">Got It</Text>
        </TouchableOpacity>
      </View>
    </Modal>
  )
}
