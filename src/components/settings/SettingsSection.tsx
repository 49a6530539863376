/*
 * Groups settings in a box below a title, which screen readers announce as a header. The look
 * comes entirely from the `styles` of the caller.
 */
import type { PropsWithChildren } from 'react'
import { Text, View } from 'react-native'
import type { SettingsStyles } from './generateSettingsStyles'

type SettingsSectionProps = PropsWithChildren<{ title: string; testID?: string; styles: SettingsStyles }>

export const SettingsSection = ({ title, testID, styles, children }: SettingsSectionProps) => (
  <View testID={testID} style={styles.section}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
)
