export type ColorScheme = 'light' | 'dark'

/** Returns "light" for a device without a preference. */
export const colorSchemeFromAppearance = (value: unknown): ColorScheme =>
  value === 'dark' ? 'dark' : 'light'
