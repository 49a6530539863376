import type { PropsWithChildren } from 'react'
import { Text, View } from 'react-native'

/** A control below what it does. */
export const SettingsSectionField = ({
  description,
  children,
}: PropsWithChildren<{ description: string }>) => (
  <View className="gap-4">
    <Text className="text-sm text-text">{description}</Text>
    {children}
  </View>
)
