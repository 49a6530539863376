import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native'
import { canGoBack, goBack, navigate, SCREENS } from '@/navigation'
import { IonIcon } from '../kit/icons'
import { useHeaderStyles, type NavigatorTheme } from './useHeaderStyles'

type BackButtonProps = Omit<PressableProps, 'style' | 'onPress'> & {
  theme: NavigatorTheme
  style?: StyleProp<ViewStyle>
}

/** Returns to the previous screen, or to the main screen if there is none. */
export function BackButton({
  theme,
  style,
  accessibilityLabel = 'Back',
  ...pressableProps
}: BackButtonProps) {
  const styles = useHeaderStyles(theme)

  return (
    <Pressable
      // All back buttons have the same id, so that a double tap goes back two screens. Without the id, the app would
      // ignore the second tap.
      id="back"
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      hitSlop={8}
      style={[{ marginLeft: -6 }, style]}
      {...pressableProps}
      onPress={() => (canGoBack() ? goBack() : navigate(SCREENS.MAIN))}
    >
      <IonIcon name="chevron-back-outline" style={styles.backButton} />
    </Pressable>
  )
}
