import type { ReactNode } from 'react'
import { Text, View } from 'react-native'
import type { ManageAccountStyles } from './ManageAccountScreen.styles'

type OutlinedReadOnlyFieldProps = {
  label: string
  testID: string
  styles: ManageAccountStyles
  children: ReactNode
}

/** A box with its label on the upper border, for what can only be read. */
export const OutlinedReadOnlyField = ({ label, testID, styles, children }: OutlinedReadOnlyFieldProps) => (
  <View testID={testID} style={styles.field}>
    <Text numberOfLines={1} maxFontSizeMultiplier={1.2} style={styles.fieldLabel}>
      {label}
    </Text>
    {children}
  </View>
)
