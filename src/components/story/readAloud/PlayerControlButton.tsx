import { Pressable, StyleSheet } from 'react-native'
import { CacheableSvgImage } from '@/components/kit/fileCache'

type PlayerControlButtonProps = {
  label: string
  /** URL of an SVG file. */
  icon: string
  color: string
  size?: number
  isDisabled?: boolean
  onPress?: () => void
}

export const PlayerControlButton = ({
  label,
  icon,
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
    <CacheableSvgImage key={icon} url={icon} style={{ width: size, height: size, color }} />
  </Pressable>
)

const styles = StyleSheet.create({
  box: { width: 23, height: 23, alignItems: 'center', justifyContent: 'center' },
})
