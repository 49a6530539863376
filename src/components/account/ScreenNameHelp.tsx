import { Pressable } from 'react-native'
import { IonIcon } from '@/components/kit/icons'
import { useAppSelector } from '@/data/hooks'
import { selectEditProfileScreenStrings } from '@/data/strings'
import { showAlert } from '@/platform/alert'

/** Explains what a screen name is; `isHighlighted` while the reader writes one. */
export function ScreenNameHelp({ isHighlighted = false }: { isHighlighted?: boolean }) {
  const { alertTitle, alertMessage } = useAppSelector(selectEditProfileScreenStrings)
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Help: ${alertTitle}`}
      hitSlop={12}
      onPress={() => showAlert(alertTitle, alertMessage, [{ text: 'Close' }])}
    >
      <IonIcon
        name="help-circle-outline"
        size={24}
        className={isHighlighted ? 'text-cta' : 'text-text opacity-50'}
      />
    </Pressable>
  )
}
