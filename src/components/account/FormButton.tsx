import {
  ActivityIndicator,
  StyleSheet,
  Text,
  TouchableOpacity,
  type ColorValue,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { useRequestPress } from './useRequestPress'

type FormButtonProps = {
  title: string
  /** The colours, of the screen's theme group. */
  containerStyle: ViewStyle
  labelStyle: TextStyle & { color: ColorValue }
  disabled?: boolean
  /** What the form sends is on its way, also when the return key has sent it. */
  isBusy?: boolean
  testID?: string
  /** While its promise lasts, further presses do nothing; a failure shows in the snack bar. */
  onPress: () => unknown
}

/** The wide button below a form, which turns while what it sends is on its way. */
export function FormButton({
  title,
  containerStyle,
  labelStyle,
  disabled,
  isBusy = false,
  testID,
  onPress,
}: FormButtonProps) {
  const [press, isAwaited] = useRequestPress(onPress)
  const isWaiting = isBusy || isAwaited
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={title}
      aria-busy={isWaiting}
      disabled={disabled}
      testID={testID}
      onPress={press}
      activeOpacity={0.6}
      style={[styles.button, containerStyle]}
    >
      {isWaiting ? (
        <ActivityIndicator color={labelStyle.color} />
      ) : (
        <Text numberOfLines={2} adjustsFontSizeToFit style={[styles.label, labelStyle]}>
          {title}
        </Text>
      )}
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  button: {
    alignSelf: 'stretch',
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 12,
    paddingHorizontal: 24,
    borderRadius: 999,
  },
  label: { fontSize: 16, fontWeight: '600', textAlign: 'center' },
})
