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
  /** Before the title. */
  icon?: ReactNode
  testID?: string
  /** It opens something outside the app. */
  leavesApp?: boolean
  /** While its promise lasts, further presses do nothing; a failure shows in the snack bar. */
  onPress: () => unknown
}

/** A row of the account's lists: what it is called, and that it leads on. */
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
