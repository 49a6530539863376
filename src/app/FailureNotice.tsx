import { StyleSheet, Text, TouchableOpacity, useColorScheme, View } from 'react-native'
import { selectColorSchemeName } from '@/config'
import { selectThemeColors } from '@/theme/colorSchemes'

type FailureNoticeProps = {
  message: string
  /** Buttons for what the reader can do next. The first one is highlighted. */
  actions: { title: string; onPress: () => void }[]
}

/**
 * Replaces a component that fails to render. Uses neither the store, the theme provider nor the UI kit, because the
 * failure may come from one of them.
 */
export function FailureNotice({ message, actions }: FailureNoticeProps) {
  const colors = selectThemeColors(selectColorSchemeName(), useColorScheme() === 'dark')
  const text = { color: colors.TEXT_COLOR }
  return (
    <View style={[styles.page, { backgroundColor: colors.BACKGROUND }]}>
      <Text accessibilityRole="header" style={[styles.title, text]}>
        Something went wrong
      </Text>
      <Text style={[styles.message, text]}>{message}</Text>
      {actions.map(({ title, onPress }, at) => (
        <TouchableOpacity
          key={title}
          accessibilityRole="button"
          onPress={onPress}
          style={[styles.button, at === 0 && { backgroundColor: colors.PRIMARY }]}
        >
          <Text style={[styles.buttonText, { color: at === 0 ? colors.BACKGROUND : colors.PRIMARY }]}>
            {title}
          </Text>
        </TouchableOpacity>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  title: { fontSize: 22, fontWeight: '600', marginBottom: 12, textAlign: 'center' },
  message: { fontSize: 16, lineHeight: 24, marginBottom: 28, textAlign: 'center' },
  button: { borderRadius: 24, minHeight: 48, justifyContent: 'center', paddingHorizontal: 32 },
  buttonText: { fontSize: 16, fontWeight: '600' },
})
