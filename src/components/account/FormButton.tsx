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
  /** Has to set the background colour, because the button has no default colours. */
  containerStyle: ViewStyle
  labelStyle: TextStyle & { color: ColorValue }
  disabled?: boolean
  /** True while the form is being sent, even if the reader has submitted it with the return key. */
  isBusy?: boolean
  testID?: string
  /** If `onPress` returns a promise, the button ignores presses until it settles. A failure shows in the snack bar. */
  onPress: () => unknown
}

/** Wide button below a form, with a spinner while the form is being sent. */
export function FormButton({
  title,
  containerStyle,
  labelStyle,
  disabled,
  isBusy = false,
  testID,
  onPress,
}: FormButtonProps) {
  const [press, isPending] = useRequestPress(onPress)
  const isWaiting = isBusy || isPending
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
