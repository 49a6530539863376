import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native'
import { useAppNavigation, SCREENS } from '@/navigation'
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
  const navigation = useAppNavigation()
  const styles = useStyles(theme)
  const goBack = () => (navigation.canGoBack() ? navigation.goBack() : navigation.navigate(SCREENS.MAIN))

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      hitSlop={8}
      style={[{ marginLeft: -6 }, style]}
      {...pressableProps}
      onPress={goBack}
    >
      <IonIcon name="chevron-back-outline" style={styles.backButton} />
    </Pressable>
  )
}
