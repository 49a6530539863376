import type { ReactNode } from 'react'
import { Text, View } from 'react-native'
import type { ManageAccountStyles } from './ManageAccountScreen.styles'

type OutlinedReadOnlyFieldProps = {
  label: string
  testID: string
  styles: ManageAccountStyles
  children: ReactNode
}

/** Box with a label on its upper border, for a value that the reader can't edit. */
export const OutlinedReadOnlyField = ({ label, testID, styles, children }: OutlinedReadOnlyFieldProps) => (
  <View testID={testID} style={styles.field}>
    <Text numberOfLines={1} maxFontSizeMultiplier={1.2} style={styles.fieldLabel}>
      {label}
    </Text>
    {children}
  </View>
)
