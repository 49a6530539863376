/*
 * Draws one icon button of the player from an SVG URL, with a built-in icon as the fallback.
 */
import type { ComponentProps } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { CacheableSvgImage } from '@/components/kit/fileCache'
import { IonIcon } from '@/components/kit/icons'

type PlayerControlButtonProps = {
  /**
   * Read out by screen readers, but not shown on the screen.
   */
  label: string
  /** URL of an SVG file. */
  icon: string
  /** Built-in icon, for a reader who is offline before the SVG file has been downloaded. */
  fallbackIcon: ComponentProps<typeof IonIcon>['name']
  color: string
  size?: number
  isDisabled?: boolean
  onPress?: () => void
}

/**
 * The `key` gives each URL its own image component, so that switching from play to pause doesn't
 * reuse the state of the previous icon.
 */
export const PlayerControlButton = ({
  label,
  icon,
  fallbackIcon,
  color,
  size = 23,
  isDisabled = false,
  onPress,
}: PlayerControlButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    disabled={isDisabled}
    hitSlop={10}
    style={styles.box}
    onPress={onPress}
  >
    <CacheableSvgImage
      key={icon}
      url={icon}
      style={{ width: size, height: size, color }}
      fallback={<IonIcon name={fallbackIcon} size={size} color={color} />}
    />
  </Pressable>
)

/**
 * The box keeps its size whatever the icon's `size` is. With the `hitSlop` of 10 on each side, the
 * touch area is 43 points wide and high.
 */
const styles = StyleSheet.create({
  box: { width: 23, height: 23, alignItems: 'center', justifyContent: 'center' },
})
