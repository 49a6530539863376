import { HeaderHeightContext } from '@react-navigation/elements'
import { useContext, type PropsWithChildren } from 'react'
import { KeyboardAvoidingView, ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native'

/** Page with input fields. It ends above the keyboard, so that the reader can scroll every field into view. */
export function FormPage({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  const headerHeight = useContext(HeaderHeightContext)
  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={headerHeight}
      style={[styles.page, style]}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
    </KeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: {
    gap: 20,
    paddingHorizontal: 20,
    paddingVertical: 24,
    width: '100%',
    maxWidth: 560,
    alignSelf: 'center',
  },
})
