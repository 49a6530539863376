/*
 * Draws the text button of both profile blocks; the caller supplies the styles, and the press goes
 * through useRequestPress.
 */
import { Pressable, Text, type TextStyle, type ViewStyle } from 'react-native'
import { useRequestPress } from '@/components/account'

type ProfileLinkProps = {
  title: string
  styles: { signInButton: ViewStyle; signInText: TextStyle }
  onPress: () => unknown
}

export function ProfileLink({ title, styles, onPress }: ProfileLinkProps) {
  // `onPress` may return a promise, as its `unknown` result allows, so the hook gets the handler
  // itself.
  const [press] = useRequestPress(onPress)
  return (
    <Pressable accessibilityRole="button" style={styles.signInButton} onPress={press}>
      <Text style={styles.signInText}>{title}</Text>
    </Pressable>
  )
}
