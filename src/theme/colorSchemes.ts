import { darkColors, lightColors, type ModeColors } from './modeColors'
import { standardPalette } from './standardPalette'

/** The colour roles of one mode with the station's brand colour. */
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

/** The colours of a scheme by its name in any letter case; blue without a known name. */
export function selectThemeColors(name: string | undefined, isDark: boolean): ThemeColors {
  return (schemes.get(name?.toLowerCase() ?? '') ?? Blue)(isDark)
}
