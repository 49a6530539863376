import type { PropsWithChildren } from 'react'
import { Text, View } from 'react-native'
import type { SettingsStyles } from './generateSettingsStyles'

type SettingsSectionProps = PropsWithChildren<{ title: string; styles: SettingsStyles }>

/** A card with what belongs together. */
export const SettingsSection = ({ title, styles, children }: SettingsSectionProps) => (
  <View style={styles.section}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
)
