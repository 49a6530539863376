import type { PropsWithChildren } from 'react'
import { Text, View } from 'react-native'

/** A card with what belongs together. */
export const SettingsSection = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View className="gap-3 rounded-[20px] border border-border bg-background p-5">
    <Text accessibilityRole="header" className="text-xl font-medium text-text">
      {title}
    </Text>
    {children}
  </View>
)
