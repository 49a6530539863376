import { useMemo, type ReactNode } from 'react'
import { ActivityIndicator, StyleSheet, Text, TouchableOpacity, type ColorValue } from 'react-native'
import { IonIcon } from '@/components/kit/icons'
import { useRequestPress } from './useRequestPress'

export type AccountRowTheme = {
  button: { backgroundColor?: ColorValue; borderColor: ColorValue }
  text: { color: ColorValue }
  rightIcon: { color: ColorValue }
}

type AccountRowProps = {
  title: string
  theme: AccountRowTheme
  /** Shown before the title. */
  icon?: ReactNode
  testID?: string
  /** Whether the row opens something outside the app. If so, a different icon is shown at its end. */
  leavesApp?: boolean
  /** If `onPress` returns a promise, the row ignores presses until it settles. A failure shows in the snack bar. */
  onPress: () => unknown
}

/** Row that opens a screen or starts an action, as in the lists of the Me tab. */
export function AccountRow({ title, theme, icon, testID, leavesApp, onPress }: AccountRowProps) {
  const styles = useMemo(() => generateAccountRowStyles(theme), [theme])
  const [press, isWaiting] = useRequestPress(onPress)
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-busy={isWaiting}
      testID={testID}
      onPress={press}
      activeOpacity={0.6}
      style={styles.button}
    >
      {icon}
      <Text style={styles.title}>{title}</Text>
      {isWaiting ? (
        <ActivityIndicator color={theme.rightIcon.color} />
      ) : (
        <IonIcon
          name={leavesApp ? 'open-outline' : 'chevron-forward-outline'}
          size={22}
          style={styles.rightIcon}
        />
      )}
    </TouchableOpacity>
  )
}

const generateAccountRowStyles = ({ button, text, rightIcon }: AccountRowTheme) =>
  StyleSheet.create({
    button: {
      minHeight: 48,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      paddingVertical: 10,
      paddingHorizontal: 16,
      borderWidth: 1,
      borderRadius: 999,
      ...button,
    },
    title: { flex: 1, fontSize: 16, lineHeight: 22, ...text },
    rightIcon,
  })
