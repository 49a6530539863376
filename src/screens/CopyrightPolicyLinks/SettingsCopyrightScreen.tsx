/*
 * Renders the sorted items as a scrollable list of rows between a title and the version line. It
 * decides neither which items appear nor what a press does: both come from the connector, and a
 * press passes the whole item back to it.
 */
import { useMemo } from 'react'
import { ScrollView, StyleSheet, Text } from 'react-native'
import { AccountRow, type AccountRowTheme } from '@/components/account'
import { Typography } from '@/components/kit/Typography'
import { SETTING_TYPE, type SettingsConfigItem } from '@/data/settings'
import type { selectSettingsCopyrightScreenStrings } from '@/data/strings'
import type { selectSettingsCopyrightScreenTheme } from '@/data/theme'

type SettingsCopyrightScreenProps = {
  settings: SettingsConfigItem[]
  /**
   * The result is ignored, so the callback may return a promise or nothing.
   */
  open: (item: SettingsConfigItem) => unknown
  version: string
  strings: ReturnType<typeof selectSettingsCopyrightScreenStrings>
  theme: ReturnType<typeof selectSettingsCopyrightScreenTheme>
}

export function SettingsCopyrightScreen({
  settings,
  open,
  version,
  strings,
  theme,
}: SettingsCopyrightScreenProps) {
  // Both results come from one memo, so `rowTheme` stays the same object between renders until the
  // theme changes.
  const { rowTheme, styles } = useMemo(() => generateCopyrightStyles(theme), [theme])
  return (
    <ScrollView style={theme.container} contentContainerStyle={styles.content}>
      <Typography type="h1" color="primary" accessibilityRole="header">
        {strings.screenTitle}
      </Typography>
      {settings.map((item) => (
        <AccountRow
          key={item.id}
          title={item.title}
          theme={rowTheme}
          leavesApp={item.type === SETTING_TYPE.LINK}
          onPress={() => open(item)}
        />
      ))}
      <Text style={styles.version}>{version}</Text>
    </ScrollView>
  )
}

/**
 * Converts the theme's button colours to the shape that `AccountRow` takes, and builds the styles
 * of this screen.
 */
function generateCopyrightStyles({ settingsButton, versionText }: SettingsCopyrightScreenProps['theme']) {
  const { container, title, icon } = settingsButton
  const rowTheme: AccountRowTheme = {
    button: { backgroundColor: container.backgroundColor, borderColor: container.borderColor },
    text: { color: title.color },
    rightIcon: { color: icon.color },
  }
  // In `version`, the theme's text style is spread first, so the size, alignment and
  // capitalisation set here win over it.
  const styles = StyleSheet.create({
    content: { gap: 16, padding: 20 },
    version: { ...versionText, fontSize: 12, textAlign: 'center', textTransform: 'capitalize' },
  })
  return { rowTheme, styles }
}
