/*
 * Takes its texts from the store and uses the title twice: as the heading of the alert that a
 * press opens, and after "Help: " in the label for screen readers, because the icon alone has no
 * text to read out.
 */
import { Pressable, type TextStyle } from 'react-native'
import { IonIcon } from '@/components/kit/icons'
import { useAppSelector } from '@/data/hooks'
import { selectEditProfileScreenStrings } from '@/data/strings'
import { showAlert } from '@/platform/alert'

/** Help button that explains what a screen name is: the reader's public name. */
export function ScreenNameHelp({ style }: { style: TextStyle }) {
  const { alertTitle, alertMessage } = useAppSelector(selectEditProfileScreenStrings)
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Help: ${alertTitle}`}
      hitSlop={12}
      onPress={() => showAlert(alertTitle, alertMessage, [{ text: 'Close' }])}
    >
      <IonIcon name="help-circle-outline" size={24} style={style} />
    </Pressable>
  )
}
