import { darkColors, lightColors } from '@/theme/modeColors'
import { selectIsDark, selectTheme, type ThemeRoot } from './selectTheme'

export const selectStatusBarStyle = (state: ThemeRoot) =>
  selectIsDark(state) ? selectTheme(state).statusBarContentDark : selectTheme(state).statusBarContent
export const selectStatusBarBackgroundColor = (state: ThemeRoot) =>
  selectTheme(state).statusBarBackgroundColor

/** Colours of the light or dark mode that don't depend on the station. */
export const selectCommonColors = (state: ThemeRoot) => (selectIsDark(state) ? darkColors : lightColors)
export const selectCommonColorsRed = (state: ThemeRoot) => selectCommonColors(state).RED
export const selectCommonColorsOrange = (state: ThemeRoot) => selectCommonColors(state).ORANGE
export const selectAppBackground = (state: ThemeRoot) => selectCommonColors(state).BACKGROUND

/** Colour of a story's status label, such as "New". */
export const getStatusColor = (colors: ReturnType<typeof selectCommonColors>, status: string) =>
  status.toLowerCase() === 'new' ? colors.RED : colors.ORANGE
export const selectStatusColor = (state: ThemeRoot, status: string) =>
  getStatusColor(selectCommonColors(state), status)
