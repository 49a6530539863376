import { darkColors, lightColors, type ModeColors } from './modeColors'
import { standardPalette } from './standardPalette'

/** Colours of light or dark mode, with the station's brand colour as `PRIMARY`. */
export type ThemeColors = ModeColors & { PRIMARY: string }

export const Blue = (isDark: boolean): ThemeColors =>
  isDark
    ? { ...darkColors, PRIMARY: standardPalette.BLUE_300 }
    : { ...lightColors, PRIMARY: standardPalette.BLUE_1000 }

export const Red = (isDark: boolean): ThemeColors =>
  isDark
    ? { ...darkColors, PRIMARY: standardPalette.RED_300 }
    : { ...lightColors, PRIMARY: standardPalette.RED_1000 }

export const Grey = (isDark: boolean): ThemeColors =>
  isDark ? { ...darkColors, PRIMARY: standardPalette.GREY_100 } : { ...lightColors, PRIMARY: '#2C2C2C' }

/** The green scheme looks the same in both modes. */
export const Green = (_isDark: boolean): ThemeColors => ({
  ...lightColors,
  BACKGROUND: '#195425',
  PRIMARY: '#19BF3A',
  GREY_1: '#CAFFCA',
  GREY_2: '#7c917c',
  GREY_3: '#9FFF9F',
  CTA_TEXT: '#1ECC9D',
  DANGER: '#EEFF52',
  WARNING: '#FFFF62',
})

const schemes = new Map([
  ['blue', Blue],
  ['green', Green],
  ['grey', Grey],
  ['red', Red],
])

/** Returns the colours of a scheme. The name is not case-sensitive, and an unknown name selects the blue scheme. */
export function selectThemeColors(name: string | undefined, isDark: boolean): ThemeColors {
  return (schemes.get(name?.toLowerCase() ?? '') ?? Blue)(isDark)
}
