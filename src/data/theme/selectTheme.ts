import { createSelector } from '@reduxjs/toolkit'
import { selectColorScheme } from '@/config/buildConfig'
import { theme } from '@/theme/ApplicationTheme'
import { selectThemeColors } from '@/theme/colorSchemes'
import type { ThemeState } from './themeSlice'

export type ThemeRoot = { theme: ThemeState }

export const selectIsDark = (state: ThemeRoot) => state.theme.systemColorScheme === 'dark'

/** Styles of all screens, cached separately for the light and the dark mode. */
export const selectTheme = createSelector([selectIsDark, () => selectColorScheme()], (isDark, schemeName) =>
  theme(selectThemeColors(schemeName, isDark)),
)
