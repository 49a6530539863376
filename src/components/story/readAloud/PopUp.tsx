import { StyleSheet, Text, View } from 'react-native'
import { IonIcon } from '@/components/kit/icons'
import { testProps } from '@/components/kit/testProps'
import { Locators } from '@/theme/Locators'

type PopUpProps = { text: string; colors: { background: string; text: string }; onDismiss(): void }

/** Points at the Listen button and tells what it is for. */
export const PopUp = ({ text, colors, onDismiss }: PopUpProps) => (
  <View style={styles.frame} {...testProps(Locators.ReadAloudPlayerPopUp)}>
    <View style={[styles.pointer, { backgroundColor: colors.background }]} />
    <View style={[styles.bubble, { backgroundColor: colors.background }]}>
      <IonIcon name="information-circle-outline" size={32} color={colors.text} />
      <Text style={[styles.text, { color: colors.text }]}>{text}</Text>
      <Text accessibilityRole="button" style={[styles.dismiss, { color: colors.text }]} onPress={onDismiss}>
        Dismiss
      </Text>
    </View>
  </View>
)

const styles = StyleSheet.create({
  frame: { position: 'absolute', bottom: 66, left: 16, right: 16, maxWidth: 375 },
  pointer: {
    position: 'absolute',
    bottom: -8,
    left: 24,
    width: 20,
    height: 20,
    transform: [{ rotate: '45deg' }],
  },
  bubble: { flexDirection: 'row', gap: 8, padding: 16, paddingBottom: 44, borderRadius: 5 },
  text: { flex: 1, fontSize: 13, lineHeight: 16 },
  dismiss: { position: 'absolute', right: 16, bottom: 14, fontSize: 14, lineHeight: 18, fontWeight: 'bold' },
})
