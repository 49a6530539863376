/*
 * Pairs a text label with a switch and colours both from an optional theme.
 * `ConnectedThemedSwitch` reads that theme from the store and passes it to `ThemedSwitch`, which
 * holds no state: the caller supplies `value` and updates it.
 */
import {
  StyleSheet,
  Switch,
  Text,
  View,
  type StyleProp,
  type SwitchProps,
  type TextStyle,
} from 'react-native'
import { useAppSelector } from '@/data/hooks'
import { selectSwitchTheme } from '@/data/theme'
import { transparentize } from '@/lib/transparentize'

type ValueColors = { true: string; false: string }

type ThemedSwitchProps = SwitchProps & {
  theme?: { trackColor?: ValueColors; thumbColor?: ValueColors; label?: TextStyle }
  label: string
  labelStyle?: StyleProp<TextStyle>
}

/** Switch with its label on the left. */
export function ThemedSwitch({ theme, label, labelStyle, value, testID, ...switchProps }: ThemedSwitchProps) {
  // Without a theme both colours are undefined, and the switch keeps its platform defaults.
  const { trackColor, thumbColor } = theme ?? {}
  // React Native Web has a separate prop for the thumb's colour while the switch is on.
  const browserProps = { activeThumbColor: thumbColor?.true } as SwitchProps

  // `switchProps` follow the theme colours and can replace them. The test ID falls back to the
  // label, so "Autoplay" gives "Autoplay/switch-element".
  return (
    <View style={styles.row}>
      <Text style={[styles.label, theme?.label, labelStyle]}>{label}</Text>
      <Switch
        accessibilityLabel={label}
        trackColor={
          trackColor && {
            true: transparentize(trackColor.true, 50),
            false: transparentize(trackColor.false, 50),
          }
        }
        thumbColor={thumbColor && (value ? thumbColor.true : thumbColor.false)}
        {...browserProps}
        {...switchProps}
        value={value}
        testID={`${testID ?? label}/switch-element`}
      />
    </View>
  )
}

/**
 * The type omits `theme`, because a `theme` among the props would replace the one from the store.
 */
export function ConnectedThemedSwitch(props: Omit<ThemedSwitchProps, 'theme'>) {
  const theme = useAppSelector(selectSwitchTheme)
  return <ThemedSwitch theme={theme} {...props} />
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { fontSize: 12, color: '#FFF', marginRight: 10, flexShrink: 1 },
})
