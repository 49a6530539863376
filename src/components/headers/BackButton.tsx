import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native'
import { canGoBack, goBack, navigate, SCREENS } from '@/navigation'
import { IonIcon } from '../kit/icons'
import { useStyles, type NavigatorTheme } from './useStyles'

type BackButtonProps = Omit<PressableProps, 'style' | 'onPress'> & {
  theme: NavigatorTheme
  style?: StyleProp<ViewStyle>
}

/** Leads back from the screen whose header holds it; with nothing behind it, to the main screen. */
export function BackButton({
  theme,
  style,
  accessibilityLabel = 'Back',
  ...pressableProps
}: BackButtonProps) {
  const styles = useStyles(theme)

  return (
    <Pressable
      // The one of the screen below takes its place, and may be pressed at once.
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
