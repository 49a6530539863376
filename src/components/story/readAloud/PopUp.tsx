import { StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { IonIcon } from '@/components/kit/icons'
import { testProps } from '@/components/kit/testProps'
import { Locators } from '@/theme/Locators'

type PopUpProps = {
  text: string
  /** Horizontal centre of the Listen button, measured from the left of its row. */
  pointsAt: number
  colors: { background: string; text: string }
  onPress(): void
  onDismiss(): void
}

const INSET = 16
const POINTER = 20

/** Speech bubble that points at the Listen button and explains it. */
export const PopUp = ({ text, pointsAt, colors, onPress, onDismiss }: PopUpProps) => (
  <View style={styles.frame} {...testProps(Locators.ReadAloudPlayerPopUp)}>
    <View
      style={[styles.pointer, { left: pointsAt - INSET - POINTER / 2, backgroundColor: colors.background }]}
    />
    <TouchableOpacity
      // Keyboards and screen readers skip the bubble, because they can use the Listen button instead.
      focusable={false}
      accessible={false}
      style={[styles.bubble, { backgroundColor: colors.background }]}
      onPress={onPress}
    >
      <View style={styles.tip}>
        <IonIcon name="information-circle-outline" size={32} color={colors.text} style={styles.icon} />
        <Text style={[styles.text, { color: colors.text }]}>{text}</Text>
      </View>
      <Text accessibilityRole="button" style={[styles.dismiss, { color: colors.text }]} onPress={onDismiss}>
        Dismiss
      </Text>
    </TouchableOpacity>
  </View>
)

const styles = StyleSheet.create({
  // Places the speech bubble just above the Listen button.
  frame: { position: 'absolute', bottom: 72, left: INSET, right: INSET, maxWidth: 375 },
  pointer: {
    position: 'absolute',
    bottom: -6,
    width: POINTER,
    height: POINTER,
    transform: [{ rotate: '45deg' }],
  },
  bubble: { gap: 12, padding: 16, borderRadius: 5 },
  tip: { flexDirection: 'row', gap: 8 },
  icon: { lineHeight: 32 },
  text: { flex: 1, fontSize: 13, lineHeight: 16 },
  dismiss: {
    alignSelf: 'flex-end',
    // Extends the touch area to the edges of the bubble, so that a tap beside the word doesn't start the narration.
    margin: -16,
    padding: 16,
    fontSize: 14,
    lineHeight: 18,
    fontWeight: 'bold',
  },
})
