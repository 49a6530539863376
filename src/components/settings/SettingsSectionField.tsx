/*
 * Places a description above the controls it explains. Like the section around it, it takes its
 * look from the caller's `styles`.
 */
import type { PropsWithChildren } from 'react'
import { Text, View } from 'react-native'
import type { SettingsStyles } from './generateSettingsStyles'

type SettingsSectionFieldProps = PropsWithChildren<{ description: string; styles: SettingsStyles }>

export const SettingsSectionField = ({ description, styles, children }: SettingsSectionFieldProps) => (
  <View style={styles.field}>
    <Text style={styles.description}>{description}</Text>
    {children}
  </View>
)
