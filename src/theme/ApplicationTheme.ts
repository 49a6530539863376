import { copyWithStructuralSharing } from '@reduxjs/toolkit/query'
import type { ThemeColors } from './colorSchemes'
import { accountGroups } from './groups/accountGroups'
import { alertGroups } from './groups/alertGroups'
import { feedGroups } from './groups/feedGroups'
import { settingsGroups } from './groups/settingsGroups'
import { shellGroups } from './groups/shellGroups'
import { storyGroups } from './groups/storyGroups'
import { watchGroups } from './groups/watchGroups'
import { weatherGroups } from './groups/weatherGroups'
import { createPresets } from './presets'
import type { StyleGroup } from './StyleGroup'

function createTheme(colors: ThemeColors) {
  const presets = createPresets(colors)
  return {
    statusBarContent: 'dark-content',
    statusBarContentDark: 'light-content',
    statusBarBackgroundColor: colors.STATUS_BAR_BACKGROUND,
    ...shellGroups(colors),
    ...feedGroups(colors, presets),
    ...storyGroups(colors, presets),
    ...watchGroups(colors, presets),
    ...weatherGroups(colors, presets),
    ...alertGroups(colors),
    ...accountGroups(colors, presets),
    ...settingsGroups(colors),
  } satisfies StyleGroup
}

/** Colours, font sizes and other styles, with a group for each screen. Treat it as read-only. */
export type ApplicationTheme = ReturnType<typeof createTheme>

let latest: ApplicationTheme | undefined

/** Creates the theme for a set of colours. Groups that haven't changed are the same objects as in the last theme. */
export function theme(colors: ThemeColors): ApplicationTheme {
  latest = copyWithStructuralSharing(latest, createTheme(colors))
  return latest
}

export const ApplicationTheme = theme
