/*
 * Selects CSS variables by merging a common set for light or dark mode with the primary colour of
 * a named scheme. The scheme's entries are spread last, so they would win over a common variable
 * with the same key. The mode of each part can be chosen separately, and by default both follow
 * the same one.
 */
import type { ColorScheme } from './colorSchemeFromAppearance'
import { standardPalette as palette } from './standardPalette'

/** CSS variables for the colours of class names such as "bg-background". */
export type ColorVariables = Record<`--color-${string}`, string>

/**
 * Both modes define the same keys, so a change of mode replaces the whole set; a key missing from
 * one mode would be absent from its result.
 */
const commonVariables: Record<ColorScheme, ColorVariables> = {
  light: {
    '--color-grey': palette.GREY_800,
    '--color-cta': palette.BLUE_500,
    '--color-text': palette.GREY_1300,
    '--color-warning': palette.YELLOW,
    '--color-background': palette.WHITE,
    '--color-button': palette.BLUE_1000,
    '--color-ios-kb': '#D0D3D9',
    '--color-ios-system-btn-text': '#007AFF',
    '--color-feedlist-background': palette.GREY_1600,
    '--color-border': palette.GREY_400,
    '--color-backgroundHighlight': palette.GREY_100,
  },
  dark: {
    '--color-grey': palette.GREY_800,
    '--color-cta': palette.BLUE_200,
    '--color-text': palette.GREY_600,
    '--color-warning': palette.YELLOW,
    '--color-background': palette.GREY_1400,
    '--color-button': palette.BLUE_300,
    '--color-ios-kb': '#323234',
    '--color-ios-system-btn-text': palette.WHITE,
    '--color-feedlist-background': palette.GREY_1300,
    '--color-border': palette.GREY_1300,
    '--color-backgroundHighlight': palette.GREY_1200,
  },
}

/**
 * Keys are lower case because the lookup lowers the name first. The empty `green` entry is still
 * found, so green gets the common set alone and does not fall back to blue.
 */
const schemeVariables: Record<string, Record<ColorScheme, ColorVariables>> = {
  blue: { light: { '--color-primary': palette.BLUE_1000 }, dark: { '--color-primary': palette.BLUE_300 } },
  red: { light: { '--color-primary': palette.RED_1000 }, dark: { '--color-primary': palette.RED_300 } },
  grey: { light: { '--color-primary': palette.GREY_1300 }, dark: { '--color-primary': palette.GREY_100 } },
  green: { light: {}, dark: {} },
}

/** Returns the CSS variables for a colour scheme, such as "green". An unknown name selects the blue scheme. */
export function selectColorVariables(
  name: string | undefined,
  colorScheme: ColorScheme,
  schemeMode: ColorScheme = colorScheme,
): ColorVariables {
  const scheme = schemeVariables[name?.toLowerCase() ?? ''] ?? schemeVariables.blue!
  // For example, "Red" with `dark` and a `schemeMode` of `light` gives the dark background
  // GREY_1400 with the light primary RED_1000.
  return { ...commonVariables[colorScheme], ...scheme[schemeMode] }
}
