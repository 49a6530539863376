/*
 * Shows a message at the end of a list, with an optional button beside it that wraps below if the
 * row is too narrow.
 */
import { StyleSheet, Text, View, type ColorValue, type TextStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

export type ListFooterProps = {
  /** An empty string hides the button. */
  buttonText?: string
  /**
   * The default text only replaces a missing value. An empty string shows no message, but keeps
   * the button.
   */
  messageText?: string
  onPress?: () => void
  theme?: { message?: TextStyle; buttonColor?: ColorValue }
}

/** Message and button below the last item of a list. */
export function ListFooter({
  buttonText = 'BACK TO TOP',
  messageText = 'You’ve reached the end of the Feed',
  onPress,
  theme,
}: ListFooterProps) {
  // The inset at the bottom of the screen is added to the margin: an inset of 34 gives 74, and no
  // inset gives 40.
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={[styles.footer, { marginBottom: 40 + bottom }]}>
      <Text style={[styles.message, theme?.message]}>{messageText}</Text>
      {buttonText !== '' && (
        <Text
          accessibilityRole="button"
          onPress={onPress}
          style={[styles.button, { color: theme?.buttonColor }]}
        >
          {buttonText}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'center',
    height: 120,
  },
  message: { fontSize: 14, fontWeight: '500', textAlign: 'center', marginLeft: 5 },
  button: { fontSize: 14, fontWeight: '700', paddingHorizontal: 6, paddingVertical: 12 },
})
