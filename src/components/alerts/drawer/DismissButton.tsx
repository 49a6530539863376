/*
 * Draws the × button at the right edge of the drawer, level with the top of the cards. Device type
 * and counter only change its place. Whether a press really dismisses the alert is decided by the
 * parent's `onPress`.
 */
import { StyleSheet, TouchableOpacity } from 'react-native'
import { IonIcon } from '@/components/kit/icons'
import { useDeviceInfo } from '@/components/kit/useDeviceInfo'
import { CARD_TOP } from './getDrawerHeights'

type DismissButtonProps = {
  color: string
  isExpanded: boolean
  /** Moves the button up to make room for the counter below. */
  isRaised: boolean
  onPress(): void
}

export function DismissButton({ color, isExpanded, isRaised, onPress }: DismissButtonProps) {
  const { isTablet } = useDeviceInfo()
  return (
    <TouchableOpacity
      style={[styles.button, isTablet && styles.onTablet, isRaised && styles.raised]}
      hitSlop={10}
      accessibilityRole="button"
      accessibilityLabel="Dismiss alert"
      onPress={onPress}
      testID="alert-dismiss"
    >
      <IonIcon name="close-outline" size={30} color={color} style={isExpanded && styles.dim} />
    </TouchableOpacity>
  )
}

/**
 * `raised` uses a negative margin, so it works for phone and tablet alike without a second `top`.
 * The dimmed icon matches the 0.7 that the counter reaches in the expanded drawer.
 */
const styles = StyleSheet.create({
  button: { position: 'absolute', top: CARD_TOP, right: 3.3, height: 35, justifyContent: 'center' },
  onTablet: { right: 14, height: 40 },
  raised: { marginTop: -7 },
  dim: { opacity: 0.7 },
})
